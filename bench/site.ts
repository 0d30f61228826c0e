/*
 * Builds the shop and the script of the bare pages, and serves both from one local server. The
 * bare page is the shop's own document with another script in it, so the rest of the document is
 * the same on both sides.
 */
import { createHash } from 'node:crypto'
import { mkdirSync, readFileSync, renameSync } from 'node:fs'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { buildSite, root } from '../preview/server/build'
import { sendFile } from '../preview/server/files'
import { builtPages, createPreviewServer } from '../preview/server/server'
import { bundle } from './build'

/**
 * Matches a run of script tags that directly follow one another, which the bare script then
 * replaces as a whole.
 */
const shopScripts = /(<script src="[^"]+" defer><\/script>)+/

/** The script of the bare pages, named by its content, so that a browser keeps it. */
async function buildBareScript() {
  const directory = join(root, 'dist/bench')
  const built = join(directory, 'bare.js')
  mkdirSync(directory, { recursive: true })
  await bundle('web', 'bench/bare/start.tsx', built)
  // Changed code gets a new name, so a browser can't mistake an older script for it.
  const name = `bare-${createHash('md5').update(readFileSync(built)).digest('hex')}.js`
  renameSync(built, join(directory, name))
  return { name, path: join(directory, name) }
}

/** The built shop, and the bare pages under `/bare`. */
export async function startSite() {
  const script = await buildBareScript()
  const site = buildSite()
  const document = readFileSync(join(site, 'index.html'), 'utf8')
  const bareDocument = document.replace(shopScripts, `<script src="/${script.name}" defer></script>`)
  const answerPages = builtPages(site)

  const server = createPreviewServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://bench')
    if (pathname === `/${script.name}`) return sendFile(request, response, script.path)
    if (pathname !== '/bare') return answerPages(request, response)
    response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(bareDocument)
  })
  // Port 0 has the system pick a free one, which can be read only once the server listens.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening))
  return {
    origin: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close() {
      // Connections that a browser keeps open would hold up the closing.
      server.closeAllConnections()
      server.close()
    },
  }
}
