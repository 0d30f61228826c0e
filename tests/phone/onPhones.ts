import { test } from 'node:test'
import { type Customer, customerAt } from './customer'
import { outdatedStandIns } from './engine/faults'
import { type Phone, type Setting, switchOn } from './phone'

export const platforms = ['android', 'ios'] as const

const FAULTS_TOLD = 8

/** The stack of this place would only hide what the faults say. */
export function failWith(faults: string[]) {
  if (faults.length === 0) return
  const message = [...outdatedStandIns(), ...faults.slice(0, FAULTS_TOLD)].join('\n')
  throw Object.assign(new Error(message), { stack: message })
}

/** A test on a new phone of each platform. Whatever else goes wrong there meanwhile fails it too, and is told first. */
export function onPhones(
  name: string,
  act: (customer: Customer, phone: Phone) => Promise<void>,
  setting?: Setting,
) {
  for (const platform of platforms) {
    test(`${platform}: ${name}`, async () => {
      const phone = await switchOn(platform, setting)
      try {
        await act(customerAt(phone), phone)
      } catch (error) {
        if (phone.faults.all().length + outdatedStandIns().length === 0) throw error
        phone.faults.add(`And then: ${(error as Error).message}`)
      } finally {
        phone.switchOff()
      }
      failWith(phone.faults.all())
    })
  }
}
