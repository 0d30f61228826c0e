import { mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { SourceMap } from 'node:module'
import { join } from 'node:path'
import { root } from '../preview/server/build'
import { bundle } from './build'

const directory = join(root, 'dist/bench')

async function bytesOf(name: string, entry: string) {
  const output = join(directory, `${name}.hbc`)
  await bundle('android', entry, output)
  return statSync(output).size
}

/** The packages that fill most of the script that the bytecode is made from, with their bytes there. */
async function heaviestPackages() {
  const output = join(directory, 'shop.js')
  await bundle('android', 'index.ts', output, '--bytecode', 'false', '--sourcemap-output', `${output}.map`)
  const map = new SourceMap(JSON.parse(readFileSync(`${output}.map`, 'utf8')))

  const bytes = new Map<string, number>()
  // A module has a line to itself, whose middle is surely its own.
  readFileSync(output, 'utf8')
    .split('\n')
    .forEach((line, index) => {
      const entry = map.findEntry(index, line.length >> 1)
      const source = 'originalSource' in entry ? entry.originalSource : undefined
      const name = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source ?? '')?.[1]
      if (name) bytes.set(name, (bytes.get(name) ?? 0) + line.length)
    })
  return [...bytes].sort(([, one], [, other]) => other - one).slice(0, 5)
}

/** The bytes of the shop's Hermes bundle and of an app that shows nothing, and what the shop's is made of. */
export async function androidBundle() {
  const emptyApp = join(directory, 'emptyApp.js')
  mkdirSync(directory, { recursive: true })
  writeFileSync(
    emptyApp,
    `import { AppRegistry } from 'react-native'\nAppRegistry.registerComponent('App', () => () => null)\n`,
  )
  const [ours, empty, packages] = await Promise.all([
    bytesOf('shop', 'index.ts'),
    bytesOf('emptyApp', emptyApp),
    heaviestPackages(),
  ])
  return { ours, empty, packages }
}
