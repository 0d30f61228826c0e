/*
 * Joins the parts of the preview in one HTTP server. A request goes to the grocer, the launcher or
 * the preview's own files, and what fits none of these goes to the `answerPages` that the caller
 * hands in. `builtPages` makes such an answer from a directory of built pages.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import { join } from 'node:path'
import { createGrocer } from '../grocer/grocer'
import { launcherPage } from '../launcher/launcherPage'
import { root } from './build'
import { findFile, sendFile } from './files'

export type Answer = (request: IncomingMessage, response: ServerResponse) => void

/** The launcher, the pages and the grocer behind one address. */
export function createPreviewServer(answerPages: Answer) {
  const grocer = createGrocer()

  return createServer((request, response) => {
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://preview')
    if (pathname.startsWith('/grocer/')) return grocer(request, response)
    // '/' alone is the launcher, while '/?page=Search' goes on to the pages.
    if (pathname === '/' && !searchParams.has('page')) {
      response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(launcherPage)
      return
    }
    const file = ownFile(pathname)
    return file ? sendFile(request, response, file) : answerPages(request, response)
  })
}

function ownFile(pathname: string) {
  // '/fonts/bold.woff2' leads to 'lato-bold/lato-bold.woff2' in the font package.
  const font = /^\/fonts\/(\w+)\.woff2$/.exec(pathname)?.[1]
  if (font) return findFile(join(root, 'node_modules/lato-font/fonts'), `lato-${font}/lato-${font}.woff2`)
  return /^\/(launcher|media)\//.test(pathname) ? findFile(join(root, 'preview'), pathname) : undefined
}

/** Answers with the built pages. All are one document, which reads from the address which of them to open. */
export const builtPages =
  (site: string): Answer =>
  (request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://preview')
    // The query is left out of the lookup, so '/?page=Search' finds 'index.html'.
    const file = findFile(site, pathname === '/' ? 'index.html' : pathname)
    if (file) return sendFile(request, response, file)
    response.writeHead(404).end()
  }
