import { buildSite } from './build'
import { livePages } from './metro'
import { builtPages, createPreviewServer } from './server'

async function open() {
  const live = process.argv.includes('--dev') ? await livePages() : undefined
  const server = createPreviewServer(live?.answer ?? builtPages(buildSite()))
  live?.connectRefresh(server)

  const port = Number(process.env.PORT ?? 4173)
  server
    .on('error', (error) => {
      console.error(`${error.message}. Another port can be chosen with the PORT variable.`)
      process.exit(1)
    })
    .listen(port, '127.0.0.1', () => console.log(`The shop is open at http://127.0.0.1:${port}`))
}

void open()
