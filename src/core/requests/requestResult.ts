import { saysAnything, withoutNulls } from '../utils/parsing'
import { inTime, LOAD_PATIENCE, within } from '../utils/timing'
import { requestService, type ServiceRequest } from './newFetchWrapper'
import type { Answer } from './send'

export type Refusal = {
  status: 'error'
  /** What to tell the customer. */
  message: string
  /** The service's own code of its first error. */
  code?: string | number
  /** All that the service answered. */
  body?: any
  /** The service itself has said no. Behind a gateway's answer, or a breakdown, it may have done all that it was asked. */
  isDeliberate?: boolean
}

export type Result<Data = any> = ({ status: 'success'; data: Data } | Refusal) & {
  /** The answer as it was sent, for the host app. */
  raw?: any
}

/** For requests whose refusal the customer must hear of. Never fails: an answer that is missing or late is a refusal. */
export const requestResult = async <Data>(request: ServiceRequest): Promise<Result<Data>> =>
  (await within(LOAD_PATIENCE, awaitResult<Data>(request))) ?? noAnswer

/** The same, however late the answer comes: a service that was slow to take a change has taken it. */
export async function awaitResult<Data>(request: ServiceRequest): Promise<Result<Data>> {
  try {
    return await readResult(await requestService(request))
  } catch {
    return refusal()
  }
}

/** What a service answers, for callers that can't go on without it: a refusal fails, and so does a long silence. */
export const fetchAccepted = (request: ServiceRequest): Promise<any> => inTime(acceptedAnswer(request))

async function acceptedAnswer(request: ServiceRequest) {
  const answer = await requestService(request)
  const result = await readResult(answer)
  if (result.status === 'success') return result.data
  throw new Error(`The service ${request.service} refused a request: ${answer.status}`)
}

/** Time-outs and breakdowns, which are also told in the body of an answer with the status 200. */
const isBreakdown = (code: unknown) => Number(code) === 408 || (Number(code) >= 500 && Number(code) < 600)

/** Reads an answer that has arrived. One that is empty or no JSON is a refusal. */
export async function readResult<Data>(answer: Answer): Promise<Result<Data>> {
  const raw = await answer.json().catch(() => undefined)
  const result = toResult<Data>(raw, answer.ok)
  if (result.status === 'success') return { ...result, raw }
  const isBroken = [answer.status, raw?.status, raw?.statusCode, result.code].some(isBreakdown)
  const isDeliberate = !isBroken && saysAnything(raw) && toResult(raw).status === 'error'
  return { ...result, isDeliberate, raw }
}

/** Whether an answer tells what has become of a request. One that is empty, lost or not the service's own doesn't. */
export const isConclusive = (result: Result) =>
  result.status === 'success' ? saysAnything(result.data) : result.isDeliberate === true

const isRefusing = (word: unknown) => /^(error|fail(ed|ure)?)$/i.test(String(word)) || Number(word) >= 400

/** Tells a refusal from a success: services also refuse with the status 200, by what they write. */
export function toResult<Data>(answer: any, isOk = true): Result<Data> {
  const body = withoutNulls(answer)
  const [error] = [body?.errors || [], body?.error || []].flat()
  const saysError =
    body?.success === false || [body?.status, body?.statusMessage, body?.statusCode].some(isRefusing)
  if (body && isOk && !error && !saysError) return { status: 'success', data: body }
  return refusal([error?.message, error, body?.message], error?.code ?? body?.code, body)
}

const refusal = (texts: unknown[] = [], code?: Refusal['code'], body?: any): Refusal => ({
  status: 'error',
  message:
    texts.find((text): text is string => typeof text === 'string' && text !== '') ?? 'Something went wrong',
  code,
  body,
})

/** What stands for an answer that never came. */
export const noAnswer = refusal()
