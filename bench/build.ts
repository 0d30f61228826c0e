import { spawnSync } from 'node:child_process'
import { join } from 'node:path'
import { root } from '../preview/server/build'
import { previewEnvironment } from '../preview/server/environment'

/** Builds one script for production, the way the native builds do. */
export function bundle(platform: 'android' | 'web', entry: string, output: string) {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [
      join(root, 'node_modules/expo/bin/cli'),
      'export:embed',
      ...['--platform', platform, '--dev', 'false', '--bytecode', String(platform === 'android')],
      ...['--entry-file', entry, '--bundle-output', output],
    ],
    { cwd: root, env: previewEnvironment, encoding: 'utf8' },
  )
  if (status !== 0) throw new Error(stdout + stderr)
}
