import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import type { Part } from './bare/Copy'
import type { OpenPage } from './phone'

/** What a page shows once it has come to rest. */
export async function copyScreen({ page }: OpenPage): Promise<Part[]> {
  await setTimeout(5000)
  await page.addScriptTag({ path: join(__dirname, 'inPage/copy.js') })
  return page.evaluate(() => (window as any).bench.copyScreen())
}
