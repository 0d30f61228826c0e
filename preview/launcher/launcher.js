/**
 * Runs the launcher: a click on a link marks it with `aria-current`, and the phones' frames load
 * its page, each for its own platform. That mark and the checked radio button are the state, which
 * the address hash keeps and gives back on load. In a narrow window a link replaces the launcher
 * instead.
 */
const links = [...document.querySelectorAll('section a')]
const phones = [...document.querySelectorAll('figure')]
const choices = [...document.querySelectorAll('input')]
const isNarrow = matchMedia('(max-width: 760px)')

const shown = () => choices.find(({ checked }) => checked).value

/** The address keeps what is shown, so that a reload or a shared link shows it again. */
const remember = () => {
  const index = links.findIndex((link) => link.ariaCurrent)
  history.replaceState(null, '', `#${shown()}-${index}`)
}

function show() {
  const current = links.find((link) => link.ariaCurrent)
  for (const phone of phones) {
    const frame = phone.querySelector('iframe')
    const address = `${current.href}&platform=${frame.name}`
    const isShown = [frame.name, 'both'].includes(shown())
    phone.querySelector('figcaption a').href = address
    phone.querySelector('output').value = ''
    // `replace` adds no entry to the browser's history, and the blank address unloads the page of
    // a phone that isn't shown.
    frame.contentWindow.location.replace(isShown ? address : 'about:blank')
  }
  remember()
}

function choose(link) {
  for (const other of links) other.ariaCurrent = other === link ? 'page' : null
  show()
}

for (const link of links) {
  link.addEventListener('click', (event) => {
    if (event.metaKey || event.ctrlKey) return
    event.preventDefault()
    if (isNarrow.matches) location.assign(`${link.href}&platform=${shown()}`)
    else choose(link)
  })
}
for (const choice of choices) choice.addEventListener('change', show)

const opensScreens = ['ActivityStarterModule', 'RNNavigationModuleIOS']

/** Says where the host app would go from here, which a browser can't show. */
setInterval(() => {
  for (const phone of phones) {
    // A blank or still loading frame has no `host`, which counts as no calls.
    const calls = phone.querySelector('iframe').contentWindow.host?.calls ?? []
    const last = calls.findLast(({ module }) => opensScreens.includes(module))
    const said =
      last &&
      !last.isShown &&
      `The app would now ${last.method}(${last.args.map((arg) => JSON.stringify(arg)).join(', ')})`
    phone.querySelector('output').value = said || ''
  }
}, 400)

/**
 * '#ios-3' gives iOS and the fourth link; a hash that doesn't match gives Android and the first.
 */
const [, choice = 'android', index = 0] = /^#(\w+)-(\d+)$/.exec(location.hash) ?? []
choices.find(({ value }) => value === choice).checked = true
if (!isNarrow.matches) choose(links[index])
