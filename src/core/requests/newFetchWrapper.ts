import { host } from '../host/host'
import { getPlatformValues } from '../launch/PlatformValues'
import { notify } from '../reporting/notify'
import { type Headers, type RequestMethod, RequestMethods, send } from './send'
import { BASE_URLS, type Environment, type Service } from './services'

export { RequestMethods }

export type ServiceRequest = {
  service: Service
  path?: string
  /** Further headers. */
  options?: Headers
  method?: RequestMethod
  body?: object
}

/** The parsed answer of a service, whatever its status. Fails with a text when no answer came. */
export const newFetchWrapper = async (request: ServiceRequest): Promise<any> =>
  (await requestService(request)).json()

/** For callers that must tell a refusal from a success: the answer with its status. */
export async function requestService({
  service,
  path = '',
  options,
  method = 'GET',
  body = {},
}: ServiceRequest) {
  const env = getPlatformValues().getValue('env') as Environment
  const hostHeaders = host.platform === 'ios' ? await host.getCommonHeaders() : undefined
  const baseUrl = BASE_URLS[env]?.[service]
  const url = `${baseUrl}${path}`
  try {
    if (!baseUrl) throw new Error(`No address for the service ${service} in the environment ${env}`)
    return await send({
      url,
      method,
      headers: {
        'Content-Type': 'application/json',
        source: host.platform,
        ...hostHeaders,
        ...options,
        kmlid: getPlatformValues().getValue('kmlId'),
      },
      body: method === 'GET' ? undefined : JSON.stringify(body),
    })
  } catch (error) {
    notify(error)
    throw (error as Error)?.message || `Request to ${url} failed`
  }
}
