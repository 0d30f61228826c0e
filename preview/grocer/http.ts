import type { IncomingMessage, ServerResponse } from 'node:http'

export async function readJson(request: IncomingMessage): Promise<any> {
  const chunks: Buffer[] = []
  for await (const chunk of request) chunks.push(chunk)
  try {
    return JSON.parse(Buffer.concat(chunks).toString())
  } catch {
    return undefined
  }
}

/** A text goes out as it is, so that a service can also be made to answer a web page. */
export function send(response: ServerResponse, status: number, body: unknown) {
  const isText = typeof body === 'string'
  response
    .writeHead(status, { 'content-type': isText ? 'text/html; charset=utf-8' : 'application/json' })
    .end(isText ? body : JSON.stringify(body))
}
