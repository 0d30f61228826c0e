// When a page looks finished.
{
  /** The moment after the next frame has been drawn. */
  const afterFrame = () =>
    new Promise((resolve) =>
      requestAnimationFrame(() => {
        const { port1, port2 } = new MessageChannel()
        port1.onmessage = () => resolve(performance.now())
        port2.postMessage(null)
      }),
    )

  const isInWindow = (element) => {
    const { top, bottom, left, right } = element.getBoundingClientRect()
    return top < innerHeight && bottom > 0 && left < innerWidth && right > 0
  }

  /** When the page first looked finished. It is looked at after frames before which something has changed. */
  const finished = (isFinished) =>
    new Promise((resolve) => {
      let hasChanged = true
      const note = () => (hasChanged = true)
      new MutationObserver(note).observe(document, { subtree: true, childList: true, characterData: true })
      document.addEventListener('load', note, { capture: true })
      const look = async () => {
        const at = await afterFrame()
        if (hasChanged && isFinished()) return resolve(at)
        hasChanged = false
        void look()
      }
      void look()
    })

  const cards = () => [...document.querySelectorAll('[data-testid="productCard"]')]

  const isDrawn = (card) => {
    const pictures = [...card.querySelectorAll('img[src^="/grocer"]')].filter(isInWindow)
    return pictures.some(({ width }) => width > 100) && pictures.every(({ complete }) => complete)
  }

  /** Products with their pictures fill the screen. */
  const isListed = () => {
    const shown = cards().filter(isInWindow)
    return shown.some((card) => card.getBoundingClientRect().bottom >= innerHeight) && shown.every(isDrawn)
  }

  /** Everything that was copied from the page is there. */
  const isComplete = () => {
    const { parts } = window.copiedPage
    const loaded = new Set([...document.images].map((image) => image.complete && image.getAttribute('src')))
    const nodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    const shown = new Set()
    while (nodes.nextNode()) shown.add(nodes.currentNode.data)
    return parts.every(({ picture, text = '' }) =>
      picture?.startsWith('/') ? loaded.has(picture) : !text || shown.has(text),
    )
  }

  window.bench = { ...window.bench, afterFrame, cards, finished, isListed, isComplete }
}
