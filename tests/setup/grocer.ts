import { type Asked, createNearbyGrocer } from '../../preview/grocer/nearby'

/** Lets the test's requests to `/grocer/…` reach a pretend grocer of its own, which lives by the test's clock. */
export function openGrocer() {
  const { ask, next, reset, requests } = createNearbyGrocer()

  async function answer(url: string, asked?: Asked) {
    const { status, text } = await ask(url, asked)
    return new Response(text, { status })
  }

  beforeEach(() => {
    global.fetch = answer as unknown as typeof fetch
  })
  afterEach(reset)

  return { next, requests }
}
