import { requestService, type ServiceRequest } from './newFetchWrapper'

export type Result<Data = any> = { status: 'success'; data: Data } | { status: 'error'; message: string }

/** For requests whose refusal the customer must hear of. An empty answer is a refusal too. */
export async function requestResult<Data>(request: ServiceRequest): Promise<Result<Data>> {
  try {
    const answer = await requestService(request)
    const body = await answer.json()
    if (answer.ok && body && !body.error) return { status: 'success', data: body }
    return failure(body?.error?.message ?? body?.error ?? body?.message)
  } catch {
    return failure()
  }
}

const failure = (message?: unknown): Result<never> => ({
  status: 'error',
  message: typeof message === 'string' && message ? message : 'Something went wrong',
})
