import { createHash } from 'node:crypto'
import { mkdirSync, readFileSync, renameSync } from 'node:fs'
import { join } from 'node:path'
import { buildSite, root } from '../preview/server/build'
import { sendFile } from '../preview/server/files'
import { builtPages, createPreviewServer } from '../preview/server/server'
import { bareCells } from './bareCells'
import { bundle } from './build'

const shopScript = /<script src="[^"]+" defer><\/script>/

async function buildBareList() {
  const directory = join(root, 'dist/bench')
  const built = join(directory, 'bare.js')
  mkdirSync(directory, { recursive: true })
  await bundle('web', 'bench/bare/index.web.tsx', built)
  // Named by its content like the shop's script, so that a browser keeps both for as long.
  const name = `bare-${createHash('md5').update(readFileSync(built)).digest('hex')}.js`
  renameSync(built, join(directory, name))
  return { name, path: join(directory, name) }
}

/** The built shop, and under `/bare` the same document around the bare list of that many products. */
export function createBenchServer() {
  const building = buildBareList()
  const site = buildSite()
  const document = readFileSync(join(site, 'index.html'), 'utf8')
  const answerPages = builtPages(site)

  return createPreviewServer(async (request, response) => {
    const bareList = await building
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://bench')
    if (pathname === `/${bareList.name}`) return sendFile(request, response, bareList.path)
    if (pathname !== '/bare') return answerPages(request, response)
    const cells = JSON.stringify(bareCells(Number(searchParams.get('products'))))
    const scripts = `<script>cells = ${cells}</script><script src="/${bareList.name}" defer></script>`
    response
      .writeHead(200, { 'content-type': 'text/html; charset=utf-8' })
      .end(document.replace(shopScript, () => scripts))
  })
}
