import { mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { root } from '../preview/server/build'
import { bundle } from './build'

const isInAndroidBundle = (path: string) => /(?<!\.(test|ios|web))\.tsx?$/.test(path)
const packageImport = /(?<!import type [^']*)(?:from|import\(?) '((?!@\/|@assets\/)[@\w][^']*)'/g

/** What the shop takes from packages, by the names under which it imports it. */
function importedPackages() {
  const files = readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' }).filter(
    isInAndroidBundle,
  )
  const names = files.flatMap((file) =>
    [...readFileSync(join(root, 'src', file), 'utf8').matchAll(packageImport)].map(([, name]) => name!),
  )
  return [...new Set(names)].sort()
}

/** The bytes of the shop's Hermes bundle, and of an app that loads the same packages and shows nothing. */
export async function androidBundle() {
  const directory = join(root, 'dist/bench')
  const emptyApp = join(directory, 'emptyApp.js')
  const imports = importedPackages().map((name) => `import '${name}'\n`)
  mkdirSync(directory, { recursive: true })
  writeFileSync(
    emptyApp,
    `${imports.join('')}import { AppRegistry } from 'react-native'\nAppRegistry.registerComponent('App', () => () => null)\n`,
  )

  const sizeOf = async (name: string, entry: string) => {
    const output = join(directory, `${name}.hbc`)
    await bundle('android', entry, output)
    return statSync(output).size
  }
  const [ours, bare] = await Promise.all([sizeOf('shop', 'index.ts'), sizeOf('emptyApp', emptyApp)])
  return { ours, bare }
}
