import { buildSite } from './build'
import { builtPages, createPreviewServer } from './server'

const port = Number(process.env.PORT ?? 4173)

createPreviewServer(builtPages(buildSite()))
  .on('error', (error) => {
    console.error(`${error.message}. Another port can be chosen with the PORT variable.`)
    process.exit(1)
  })
  .listen(port, '127.0.0.1', () => console.log(`The shop is open at http://127.0.0.1:${port}`))
