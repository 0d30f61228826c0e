import { spawnSync } from 'node:child_process'
import { readdirSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { join } from 'node:path'
import { buildSite } from '../../preview/server/build'
import { findChromium } from './chromium'

/** Runs the named test files, or all of them: `npm run test:browser -- launcher`. */
const wanted = process.argv.slice(2)
const files = readdirSync(__dirname)
  .filter((name) => name.endsWith('.test.ts'))
  .filter((name) => wanted.length === 0 || wanted.some((part) => name.includes(part) || part.endsWith(name)))
  .map((name) => join(__dirname, name))

if (files.length === 0) {
  console.error(`No browser test is named ${wanted.join(' or ')}.`)
  process.exit(1)
}

const atOnce = Math.max(1, Math.floor(availableParallelism() / 2))

const env = { ...process.env, CHROMIUM: findChromium(), SITE: buildSite() }
const run = (concurrency: number) =>
  spawnSync(
    process.execPath,
    ['--import', 'tsx', '--test', '--test-reporter=spec', `--test-concurrency=${concurrency}`, ...files],
    { stdio: 'inherit', env },
  ).status ?? 1

// Browsers side by side can starve each other on a busy machine: what failed must fail again one by one.
process.exit(run(atOnce) && run(1))
