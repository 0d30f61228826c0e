import { host } from '../host/host'
import { notify } from '../reporting/notify'
import { inTime, TOO_LATE } from '../utils/timing'
import { readResult } from './requestResult'
import { type Headers, type RequestMethod, send } from './send'

type Fields = Record<string, unknown>

/** For queries: whoever has waited that long in vain had better hear of it than wait as long again. */
export const retryUnlessLate = (failures: number, reason: unknown) => failures < 3 && reason !== TOO_LATE

const sentWithBody: RequestMethod[] = ['POST', 'PUT', 'PATCH']

type Request = [address?: string, headers?: Headers, method?: RequestMethod, body?: Fields]

async function ask(...[address = '', headers, method = 'GET', body = {}]: Request): Promise<any> {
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

function report(error: Error): never {
  notify(error)
  throw error.message
}

/**
 * Calls a complete address. Unlike `newFetchWrapper` it answers nothing but a success: every failure, a
 * refusal by the service included, is reported and passed on as a text.
 */
export const fetchWrapper = (...request: Request) => inTime(ask(...request)).catch(report)

/** The same, however late the answer comes. */
export const awaitWrapper = (...request: Request) => ask(...request).catch(report)
