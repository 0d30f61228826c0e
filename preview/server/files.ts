/*
 * Finds files on disk for the preview server and sends them, with a content type taken from the
 * extension and with text compressed if the browser accepts it. Callers ask `findFile` for a path
 * first and call `sendFile` only when there is one. Compressed content is kept in memory for as
 * long as the process runs.
 */
import { existsSync, readFileSync, statSync } from 'node:fs'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { extname, join, normalize } from 'node:path'
import { unescape } from 'node:querystring'
import { constants, brotliCompressSync, gzipSync } from 'node:zlib'

const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
}
const compressible = new Set(['.css', '.html', '.js', '.json', '.svg'])

const encodings = {
  br: (content: Buffer) => brotliCompressSync(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: gzipSync,
}

const compressed = new Map<string, Buffer>()

function inEncoding(path: string, encoding: keyof typeof encodings) {
  // The time of the last change is part of the key, so a rebuilt file is compressed anew.
  const key = `${encoding} ${statSync(path).mtimeMs} ${path}`
  const known = compressed.get(key)
  if (known) return known
  const result = encodings[encoding](readFileSync(path))
  compressed.set(key, result)
  return result
}

/** The file of a directory that an address names, or nothing. */
export function findFile(directory: string, address: string) {
  // The slash in front lets `normalize` drop any `..` that would climb above it: '/../../x'
  // becomes '/x', which stays below the directory.
  const path = join(directory, normalize(`/${unescape(address)}`))
  return existsSync(path) && statSync(path).isFile() ? path : undefined
}

/** Fonts, and names that carry a hash of the content, never change what they stand for. */
const isLasting = (path: string) => /[.-][0-9a-f]{32}\.|\.woff2$/.test(path)

export function sendFile(request: IncomingMessage, response: ServerResponse, path: string) {
  const kind = extname(path)
  const accepted = String(request.headers['accept-encoding'])
  // Brotli goes before gzip. A missing header has become the text 'undefined', which contains
  // neither name, so the file is sent uncompressed.
  const encoding = compressible.has(kind)
    ? (['br', 'gzip'] as const).find((name) => accepted.includes(name))
    : undefined
  response.writeHead(200, {
    'content-type': types[kind] ?? 'application/octet-stream',
    'cache-control': isLasting(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
    ...(encoding && { 'content-encoding': encoding, vary: 'accept-encoding' }),
  })
  response.end(encoding ? inEncoding(path, encoding) : readFileSync(path))
}
