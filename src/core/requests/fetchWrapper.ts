import { host } from '../host/host'
import { notify } from '../reporting/notify'
import { inTime, TOO_LATE } from '../utils/timing'
import { readResult } from './requestResult'
import { type Headers, type RequestMethod, send } from './send'

type Fields = Record<string, unknown>

/** For queries: whoever has waited that long in vain had better hear of it than wait as long again. */
export const retryUnlessLate = (failures: number, reason: unknown) => failures < 3 && reason !== TOO_LATE

const sentWithBody: RequestMethod[] = ['POST', 'PUT', 'PATCH']

/**
 * Calls a complete address. Unlike `newFetchWrapper` it answers nothing but a success: every failure, a
 * refusal by the service included, is reported and passed on as a text.
 */
export async function fetchWrapper(
  address = '',
  headers: Headers = {},
  method: RequestMethod = 'GET',
  body: Fields = {},
): Promise<any> {
  async function ask() {
    const commonHeaders = await host.getCommonHeaders()
    const answer = await send({
      url: address,
      method,
      headers: { 'Content-Type': 'application/json', source: host.platform, ...headers, ...commonHeaders },
      body: sentWithBody.includes(method) ? JSON.stringify(body) : undefined,
    })
    const result = await readResult(answer)
    if (result.status === 'success') return result.data
    throw new Error(`${method} ${address.split('?')[0]} was refused: ${answer.status}`)
  }
  try {
    return await inTime(ask())
  } catch (error) {
    notify(error)
    throw (error as Error).message
  }
}
