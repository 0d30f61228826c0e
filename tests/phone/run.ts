import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { run } from 'node:test'
import { spec } from 'node:test/reporters'
import { buildRelease } from './engine/release'

/** Runs the named test files, or all of them: `npm run test:phone -- sheets`. */
const wanted = process.argv.slice(2)
const files = readdirSync(__dirname)
  .filter((name) => name.endsWith('.test.ts'))
  .filter((name) => wanted.length === 0 || wanted.some((part) => name.includes(part)))
  .map((name) => join(__dirname, name))

if (files.length === 0) {
  console.error(`No phone test is named ${wanted.join(' or ')}.`)
  process.exit(1)
}

buildRelease()
run({ files, concurrency: true })
  .on('test:fail', () => (process.exitCode = 1))
  .compose(new spec())
  .pipe(process.stdout)
