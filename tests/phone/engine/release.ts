import { spawnSync } from 'node:child_process'
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { SourceMap } from 'node:module'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { Script } from 'node:vm'
import type { HostPlatform } from '@/core/host/types'
import { Services } from '@/core/requests/services'

const root = resolve(__dirname, '../../..')

const testSettings = {
  EXPO_NO_DOTENV: '1',
  EXPO_PUBLIC_ORIGINS_PRODUCTION: JSON.stringify(
    Object.fromEntries(Object.values(Services).map((key) => [key, `http://grocer.test/grocer/${key}`])),
  ),
  EXPO_PUBLIC_REPORT_ADDRESS: 'http://key@reports.test/1',
}

function passingDirectory() {
  const directory = mkdtempSync(join(tmpdir(), 'phone-'))
  process.on('exit', () => rmSync(directory, { recursive: true }))
  return directory
}

/**
 * Builds the release with test addresses, far from `dist`, and gives its directory. One that `PHONE_BUILD` names is
 * kept, and used again as it is.
 */
export function buildRelease() {
  const directory = resolve((process.env.PHONE_BUILD ??= passingDirectory()))
  if (existsSync(join(directory, 'ios/main.jsbundle'))) return directory

  console.log('Building the release for Android and iOS (a minute or two)')
  const { status, stdout, stderr } = spawnSync('npm', ['run', 'build', '--', directory], {
    cwd: root,
    env: { ...process.env, ...testSettings },
    encoding: 'utf8',
  })
  if (status === 0) return directory
  console.error(stdout, stderr)
  process.exit(1)
}

function once<Value>(make: () => Value) {
  let value: Value | undefined
  return () => (value ??= make())
}

function read(platform: HostPlatform) {
  const file = join(buildRelease(), platform, 'script.js')
  const text = readFileSync(file, 'utf8')
  const map = once(() => new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8'))))
  const lineStarts = once(() => [0, ...Array.from(text.matchAll(/\n/g), ({ index }) => index + 1)])
  const found = new Map<string, string | undefined>()

  function sourceAt(line: number, column: number) {
    const entry = map().findEntry(line, column)
    if ('originalSource' in entry) return `${entry.originalSource?.slice(1)}:${entry.originalLine + 1}`
  }

  function sourceOfOffset(offset: number) {
    const line = lineStarts().findLastIndex((start) => start <= offset)
    return sourceAt(line, offset - lineStarts()[line]!)
  }

  /** The file and line from which a piece of the script was made. */
  function sourceOf(code: string) {
    if (!found.has(code)) {
      const offset = text.indexOf(code)
      found.set(code, offset < 0 ? undefined : sourceOfOffset(offset))
    }
    return found.get(code)
  }

  /** The UI thread knows a worklet by its hash alone. */
  const sourceOfWorklet = (hash: string) => sourceOf(`__workletHash = ${hash};`)

  return {
    text,
    script: new Script(text, { filename: '/bundle' }),
    sourceOf,
    sourceOfWorklet,
    /** A stack of calls, with places in the sources for those in the script. */
    inSources: (stack: string) =>
      stack
        .replace(/\/bundle:(\d+):(\d+)/g, (place, line, column) => sourceAt(line - 1, column - 1) ?? place)
        .replace(/\bworklet_(\d+):\d+:\d+/g, (place, hash) => sourceOfWorklet(hash) ?? place),
  }
}

export type Release = ReturnType<typeof read>

const releases: Partial<Record<HostPlatform, Release>> = {}

/** The script that Hermes compiles for a platform, and the way back from it to the sources. */
export const releaseFor = (platform: HostPlatform) => (releases[platform] ??= read(platform))
