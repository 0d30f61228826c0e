export type Request = { service: string; method: string; path: string; body?: unknown }

/** Asks the pretend grocer, as plainly as a page can. */
export async function ask({ service, method, path, body }: Request) {
  const answer = await fetch(`/grocer/${service}${path}`, {
    method,
    headers: { 'Content-Type': 'application/json' },
    body: method === 'GET' ? undefined : JSON.stringify(body),
  })
  return answer.json()
}
