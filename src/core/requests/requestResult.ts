import { requestService, type ServiceRequest } from './newFetchWrapper'
import type { Answer } from './send'

export type Result<Data = any> = { status: 'success'; data: Data } | { status: 'error'; message: string }

/** Tells a refusal, by status or by words, from a success. An empty answer is a refusal too. */
export async function readResult<Data>(answer: Answer): Promise<Result<Data>> {
  const body = await answer.json()
  if (answer.ok && body && !body.error) return { status: 'success', data: body }
  return failure(body?.error?.message ?? body?.error ?? body?.message)
}

/** For requests whose refusal the customer must hear of, a missing answer included. */
export async function requestResult<Data>(request: ServiceRequest): Promise<Result<Data>> {
  try {
    return await readResult(await requestService(request))
  } catch {
    return failure()
  }
}

const failure = (message?: unknown): Result<never> => ({
  status: 'error',
  message: typeof message === 'string' && message ? message : 'Something went wrong',
})
