import { readdirSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { join } from 'node:path'
import { run } from 'node:test'
import { spec } from 'node:test/reporters'
import { buildSite } from '../../preview/server/build'
import { findChromium } from './chromium'

/** Runs the named test files, or all of them: `npm run test:browser -- launcher`. */
const wanted = process.argv.slice(2)
const files = readdirSync(__dirname)
  .filter((name) => name.endsWith('.test.ts'))
  .filter((name) => wanted.length === 0 || wanted.some((part) => name.includes(part) || part.endsWith(name)))
  .map((name) => join(__dirname, name))

/** Gives the files in which a test failed. */
async function failedOf(tried: string[], concurrency: number) {
  const failed = new Set<string>()
  const events = run({ files: tried, concurrency })
  events.on('test:fail', ({ file, name }) => failed.add(file ?? name))
  for await (const text of events.compose(new spec())) process.stdout.write(text)
  return [...failed]
}

async function runAll() {
  if (files.length === 0) {
    console.error(`No browser test is named ${wanted.join(' or ')}.`)
    process.exit(1)
  }
  process.env.CHROMIUM = findChromium()
  process.env.SITE = buildSite()

  const failed = await failedOf(files, Math.max(1, Math.floor(availableParallelism() / 2)))
  if (failed.length === 0) return
  // Browsers side by side can starve each other on a busy machine: what failed must fail again one by one.
  console.log(`\nOnce more, one by one: ${failed.join(', ')}`)
  process.exitCode = (await failedOf(failed, 1)).length > 0 ? 1 : 0
}

void runAll()
