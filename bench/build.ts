import { execFile } from 'node:child_process'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { root } from '../preview/server/build'
import { previewEnvironment } from '../preview/server/environment'

/** Builds one script for production, the way the native builds do. */
export const bundle = (platform: 'android' | 'web', entry: string, output: string, ...options: string[]) =>
  promisify(execFile)(
    process.execPath,
    [
      join(root, 'node_modules/expo/bin/cli'),
      'export:embed',
      ...['--platform', platform, '--dev', 'false', '--bytecode', String(platform === 'android')],
      ...['--entry-file', entry, '--bundle-output', output],
      ...options,
    ],
    { cwd: root, env: previewEnvironment },
  )
