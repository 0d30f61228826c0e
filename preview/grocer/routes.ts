import type { Routes } from './types'

/** The services that stand below a path part, which their routes leave out. */
const bases: Record<string, string> = { L2: '/api', EventBus: '/api' }

export function withoutBase(service: string, path: string) {
  const base = bases[service]
  return (base && path.startsWith(base) ? path.slice(base.length) : path).replace(/^\/*/, '/')
}

export function findRoute(routes: Routes, method: string, path: string) {
  for (const [route, answer] of Object.entries(routes)) {
    const pattern = route.replace(/:(\w+)/g, '(?<$1>[^/]+)')
    const match = new RegExp(`^${pattern}$`).exec(`${method} ${path}`)
    if (match) return { answer, params: { ...match.groups } }
  }
}
