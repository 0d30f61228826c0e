export const RequestMethods = {
  GET: 'GET',
  POST: 'POST',
  PUT: 'PUT',
  PATCH: 'PATCH',
  DELETE: 'DELETE',
} as const
export type RequestMethod = keyof typeof RequestMethods

export type Headers = Record<string, string | number | boolean | undefined>

export type Answer = {
  status: number
  /** Whether the service took the request: a status from 200 to 299. */
  ok: boolean
  /** Parses the body; fails where it is no JSON. */
  json(): Promise<any>
}

type Message = { url: string; method: RequestMethod; headers: Headers; body?: string }

/** The one place where requests leave. Fails only when no answer came. */
export const send = ({ url, method, headers, body }: Message): Promise<Answer> =>
  fetch(url, { method, headers: definedHeaders(headers), body })

/** A name counts once, however it is written: fetch would join the values of "hubId" and "hubid". */
function definedHeaders(headers: Headers) {
  const defined = new Map<string, [name: string, value: string]>()
  for (const [name, value] of Object.entries(headers)) {
    if (value != null) defined.set(name.toLowerCase(), [name, String(value)])
  }
  return Object.fromEntries(defined.values())
}
