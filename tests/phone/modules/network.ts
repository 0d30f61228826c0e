import type { Asked } from '../../../preview/grocer/nearby'
import type { Engine } from '../engine/engine'
import { SharedObject } from './sharedObject'

type Answer = { status: number; text: string }
export type Ask = (url: string, asked: Asked) => Promise<Answer>
type Options = { method: string; headers: [string, string][] }

const ONE_WAY = 30

/** The native half of `fetch`. It refuses what the phones' HTTP clients refuse and a browser lets pass. */
export function fetchModule({ js, clock, faults }: Engine, ask: Ask) {
  const travel = () => new Promise<void>((arrive) => clock.after(ONE_WAY, arrive))

  class NativeResponse extends SharedObject {
    answer?: Answer

    get status() {
      return this.answer?.status
    }

    get _rawHeaders() {
      return []
    }

    async text() {
      return this.answer?.text
    }
  }

  class NativeRequest {
    constructor(private response: NativeResponse) {}

    async start(url: string, { method, headers }: Options, bytes: Uint8Array | null) {
      const body = bytes ? Buffer.from(bytes).toString() : undefined
      if (body && method === 'GET') faults.add(`A GET request with a body: ${url}`)
      for (const [name, value] of headers)
        if (/[^\t -~]/.test(value)) faults.add(`The header ${name} is not ASCII, "${value}": ${url}`)

      await travel()
      try {
        this.response.answer = await ask(url, { method, headers: Object.fromEntries(headers), body })
      } catch {
        throw new js.Error('The connection was lost.')
      }
      await travel()
    }
  }

  return { NativeRequest, NativeResponse }
}
