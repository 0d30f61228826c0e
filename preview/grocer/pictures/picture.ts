import type { ServerResponse } from 'node:http'
import type { Drawing } from './drawings'

export const pictureUrl = (drawing: Drawing, variant: string) =>
  `/grocer/-/pictures/${drawing}/${variant}.svg`

/** Answers a request for a picture, if it is one. */
export function sendPicture(response: ServerResponse, path: string) {
  const [, name, variant] = /^\/pictures\/(\w+)\/([\w-]+)\.svg$/.exec(path) ?? []
  if (!name || !variant) return false
  response
    .writeHead(200, { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=3600' })
    .end(
      `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="450"><rect width="600" height="450" fill="#e9d9c9"/></svg>`,
    )
  return true
}
