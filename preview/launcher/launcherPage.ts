/*
 * Builds the launcher's HTML as one string when the module loads. Each group of `pages` becomes a
 * section of links that carry a page name and its launch properties, and two phones with empty
 * frames stand beside them. The launcher's script fills the frames and relies on the frame names,
 * the `output` elements and the radio values written here.
 */
import { pages } from '../pages'

const address = (page: string, props: object = {}) => {
  const query = new URLSearchParams({ page })
  // Without properties the parameter is left out, so that the address is just `/?page=Search`.
  if (Object.keys(props).length) query.set('props', JSON.stringify(props))
  // The address goes into an `href`, where `&` has to be escaped; the quotes of the JSON are
  // already percent-encoded by `URLSearchParams`.
  return `/?${query}`.replaceAll('&', '&amp;')
}

const groups = Object.entries(pages)
  .map(
    ([group, members]) => `
      <section>
        <h2>${group}</h2>
        ${members
          .map(
            ({ page, title, props }) =>
              `<a href="${address(page, props)}">${title}<small>${page}</small></a>`,
          )
          .join('\n        ')}
      </section>`,
  )
  .join('')

/**
 * `platform` names the frame, and the script both compares that name with the radio values and
 * puts it into the page's address.
 */
const phone = (platform: 'android' | 'ios', name: string) => `
      <figure class="${platform}">
        <div class="phone">
          <div class="status" aria-hidden="true"><span>9:41</span><span class="battery"></span></div>
          <iframe title="The page on ${name}" name="${platform}"></iframe>
        </div>
        <figcaption><a target="_blank">${name}, on its own</a><output></output></figcaption>
      </figure>`

/** Every page that the host app can open, beside the phones that show it. */
export const launcherPage = `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>Shop preview</title>
    <link rel="icon" href="/launcher/icon.svg" />
    <link rel="stylesheet" href="/fonts.css" />
    <link rel="stylesheet" href="/launcher/launcher.css" />
    <script type="module" src="/launcher/launcher.js"></script>
  </head>
  <body>
    <nav>
      <header>
        <img src="/launcher/icon.svg" alt="" />
        <h1>Shop preview</h1>
        <p>The pages that our apps open, with a pretend grocer behind them.</p>
      </header>
      <fieldset>
        <legend>Show as</legend>
        <label><input type="radio" name="show" value="android" checked />Android</label>
        <label><input type="radio" name="show" value="ios" />iOS</label>
        <label><input type="radio" name="show" value="both" />Both</label>
      </fieldset>
      ${groups}
    </nav>
    <main>${phone('android', 'Android')}${phone('ios', 'iOS')}
    </main>
  </body>
</html>
`
