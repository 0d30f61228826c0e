import { spawnSync } from 'node:child_process'
import { readdirSync, statSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { previewEnvironment } from './environment'

export const root = resolve(__dirname, '../..')

const sources = [
  'src',
  'assets',
  'preview/addOns.ts',
  'preview/browser',
  'preview/document',
  'preview/grocer/catalogue',
  'preview/grocer/pictures',
  'preview/host',
  'preview/pages.ts',
  'preview/server/environment.ts',
  'index.web.ts',
  'app.json',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
]

const modified = (path: string) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0

/** A directory counts as well: it changes when a file in it comes or goes. */
const newest = (path: string): number => {
  const isDirectory = statSync(path, { throwIfNoEntry: false })?.isDirectory()
  const inside = isDirectory ? readdirSync(path).map((name) => newest(join(path, name))) : []
  return Math.max(modified(path), ...inside)
}

/** Builds the pages for the browser unless what is there is newer than the sources. Gives its directory. */
export function buildSite() {
  const site = resolve(root, process.env.PREVIEW_OUT ?? 'dist/preview')
  const lastChange = Math.max(...sources.map((path) => newest(join(root, path))))
  if (modified(join(site, 'index.html')) > lastChange) return site

  console.log('Building the pages for the browser (about half a minute)')
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [join(root, 'node_modules/expo/bin/cli'), 'export', '-p', 'web', '--output-dir', site],
    { cwd: root, env: previewEnvironment, encoding: 'utf8' },
  )
  if (status === 0) return site
  console.error(stdout, stderr)
  process.exit(1)
}
