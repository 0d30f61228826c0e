/*
 * Starts Metro as a child process on a free port and stands as a proxy before it. `livePages`
 * resolves once Metro reports that it is ready, and gives `answer` for ordinary requests and
 * `connectRefresh`, which has to be attached to the HTTP server for upgraded connections to reach
 * Metro too.
 */
import { spawn } from 'node:child_process'
import { request as send, type IncomingMessage, type Server } from 'node:http'
import { createServer, type AddressInfo, type Socket } from 'node:net'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { root } from './build'
import { previewEnvironment } from './environment'
import type { Answer } from './server'

const freePort = () =>
  new Promise<number>((found) => {
    // Port 0 lets the system choose. The probe is closed before the number is handed on, since
    // Metro has to listen there itself.
    const probe = createServer().listen(0, '127.0.0.1', () => {
      const { port } = probe.address() as AddressInfo
      probe.close(() => found(port))
    })
  })

/** Hands requests for the pages on to Metro, which builds them as they are asked for and refreshes them as they change. */
export async function livePages() {
  const port = await freePort()
  // Metro watches no files where it believes to run in CI.
  const { CI: _, ...env } = previewEnvironment
  const metro = spawn(
    process.execPath,
    [join(root, 'node_modules/expo/bin/cli'), 'start', '--port', `${port}`],
    {
      cwd: root,
      env,
      stdio: ['ignore', 'inherit', 'inherit'],
    },
  )
  process.on('exit', () => metro.kill())
  // A signal would end the process without an 'exit' event; turned into a regular exit, it takes
  // Metro along.
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit())

  const isReady = () =>
    fetch(`http://127.0.0.1:${port}/status`).then(
      ({ ok }) => ok,
      () => false,
    )
  // A refused connection counts as not ready yet, so this asks again every 200 milliseconds.
  while (!(await isReady())) await setTimeout(200)

  const passOn = ({ method, url = '/', headers }: IncomingMessage) => {
    // Metro would take the page's own `platform` for the one to build for.
    const path = url.startsWith('/?') ? '/' : url
    return send({ host: '127.0.0.1', port, method, path, headers: { ...headers, host: `127.0.0.1:${port}` } })
  }

  const answer: Answer = (request, response) => {
    const onward = passOn(request)
    onward.on('response', (reply) => {
      response.writeHead(reply.statusCode ?? 502, reply.headers)
      reply.pipe(response)
    })
    onward.on('error', () => response.destroy())
    request.pipe(onward)
  }

  const connectRefresh = (server: Server) =>
    server.on('upgrade', (request: IncomingMessage, socket: Socket, head: Buffer) => {
      const onward = passOn(request)
      onward.on('upgrade', (reply, other: Socket, otherHead: Buffer) => {
        const headers = Object.entries(reply.headers).map(([name, value]) => `${name}: ${value}\r\n`)
        // After an upgrade Node leaves the bare socket to the listener, so the head of Metro's
        // reply is written by hand, before anything else.
        socket.write(`HTTP/1.1 101 Switching Protocols\r\n${headers.join('')}\r\n`)
        socket.write(otherHead)
        // `head` and `otherHead` hold bytes that came along with the headers; they go out before
        // the piping starts, which keeps the order.
        other.write(head)
        socket.pipe(other).pipe(socket)
        socket.on('error', () => other.destroy())
        other.on('error', () => socket.destroy())
      })
      onward.on('error', () => socket.destroy())
      onward.end()
    })

  return { answer, connectRefresh }
}
