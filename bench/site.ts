import { createHash } from 'node:crypto'
import { mkdirSync, readFileSync, renameSync } from 'node:fs'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { buildSite, root } from '../preview/server/build'
import { sendFile } from '../preview/server/files'
import { builtPages, createPreviewServer } from '../preview/server/server'
import { bundle } from './build'

const shopScripts = /(<script src="[^"]+" defer><\/script>)+/

async function buildBarePages() {
  const directory = join(root, 'dist/bench')
  const built = join(directory, 'bare.js')
  mkdirSync(directory, { recursive: true })
  await bundle('web', 'bench/bare/index.web.tsx', built)
  // Named by its content like the shop's script, so that a browser keeps both for as long.
  const name = `bare-${createHash('md5').update(readFileSync(built)).digest('hex')}.js`
  renameSync(built, join(directory, name))
  return { name, path: join(directory, name) }
}

/** The built shop, and under `/bare` the same document around the bare pages. */
export async function startSite() {
  const bare = await buildBarePages()
  const site = buildSite()
  const document = readFileSync(join(site, 'index.html'), 'utf8')
  const bareDocument = document.replace(shopScripts, `<script src="/${bare.name}" defer></script>`)
  const answerPages = builtPages(site)

  const server = createPreviewServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://bench')
    if (pathname === `/${bare.name}`) return sendFile(request, response, bare.path)
    if (pathname !== '/bare') return answerPages(request, response)
    response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(bareDocument)
  })
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening))
  return {
    origin: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close() {
      server.closeAllConnections()
      server.close()
    },
  }
}
