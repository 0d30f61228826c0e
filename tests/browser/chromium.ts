/*
 * Settles which Chromium to run: the CHROMIUM variable wins, then the first known name on the
 * PATH, then an installation through apt-get. If all of these yield nothing, the process ends, so
 * a caller that gets an answer can start it.
 */
import { spawnSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

const isProgram = (path: string) => {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}

const onPath = (program: string) =>
  String(process.env.PATH)
    .split(delimiter)
    .map((directory) => join(directory, program))
    .find(isProgram)

const installed = () => names.map(onPath).find(Boolean)

function install() {
  // `getuid` does not exist on Windows, where the comparison then ends the attempt too.
  if (process.getuid?.() !== 0 || !onPath('apt-get')) return
  console.log("Installing Debian's Chromium")
  const apt = (...args: string[]) =>
    spawnSync('apt-get', ['-qq', ...args], { stdio: ['ignore', 'ignore', 'inherit'] })
  apt('update')
  apt('install', '-y', '--no-install-recommends', 'chromium')
  // Looks again instead of reading apt-get's exit status, so a failed installation gives
  // undefined.
  return installed()
}

/** The machine's Chromium, installed first where that is allowed. */
export function findChromium() {
  const found = process.env.CHROMIUM || installed() || install()
  if (found) return found
  console.error(
    'No Chromium found: install it (Debian: apt install chromium) or name it in the CHROMIUM variable.',
  )
  process.exit(1)
}
