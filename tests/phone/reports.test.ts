import assert from 'node:assert/strict'
import { test } from 'node:test'
import { customerAt } from './customer'
import { platforms } from './onPhones'
import { switchOn } from './phone'

// Every other test counts on hearing of crash reports.
for (const platform of platforms) {
  test(`${platform}: a request that gets lost is reported`, async () => {
    const phone = await switchOn(platform)
    try {
      await phone.grocer.next({ service: 'PostOrderBFF', drop: true })
      await customerAt(phone).visit('Order on its way')
    } finally {
      phone.switchOff()
    }
    assert.match(
      phone.faults.all().join(),
      /crash report/i,
      'The stand-in for the crash reporter hears nothing.',
    )
  })
}
