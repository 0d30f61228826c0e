// Runs in every measured page before the page's own scripts.
{
  const cards = () => [...document.querySelectorAll('[data-testid="productCard"]')]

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
    const { top, bottom } = element.getBoundingClientRect()
    return top < innerHeight && bottom > 0
  }
  const isDrawn = (card) => {
    const pictures = [...card.querySelectorAll('img[src^="/grocer"]')].filter(isInWindow)
    return pictures.some(({ width }) => width > 100) && pictures.every(({ complete }) => complete)
  }

  const isScreenFull = () => {
    const shown = cards().filter(isInWindow)
    return shown.some((card) => card.getBoundingClientRect().bottom >= innerHeight) && shown.every(isDrawn)
  }

  /** When the products, with their pictures, first filled the screen. It looks from the first picture on. */
  const screenFilled = new Promise((resolve) => {
    const look = async () => {
      const at = await afterFrame()
      if (isScreenFull()) resolve(at)
      else void look()
    }
    const begin = ({ target }) => {
      if (!target.closest('[data-testid="productCard"]')) return
      document.removeEventListener('load', begin, { capture: true })
      void look()
    }
    document.addEventListener('load', begin, { capture: true })
  })

  const isInPlace = (count, button) => {
    const own = count.getBoundingClientRect()
    const frame = button.getBoundingClientRect()
    return Math.abs(own.top + own.bottom - frame.top - frame.bottom) < 10
  }

  const countIn = (button) =>
    [...button.querySelectorAll('*')].find(
      ({ children, textContent }) => children.length === 0 && /^\d+$/.test(textContent),
    )

  /**
   * Marks the next tap, and the frame from which on a count stands still in the middle of the card's button. It looks
   * after frames in which the card has changed, when the layout is known anyway, and not while the browser moves it.
   */
  const markTapAndCount = (card) =>
    new Promise((resolve) => {
      addEventListener('pointerdown', () => performance.mark('tap'), { capture: true, once: true })
      const look = async () => {
        const drawnAt = await afterFrame()
        const button = card.querySelector('[data-testid="addToCart"]')
        const count = countIn(button)
        if (!count) return
        observer.disconnect()

        const motions = count.getAnimations()
        await Promise.allSettled(motions.map(({ finished }) => finished))
        if (!isInPlace(count, button)) return look()
        const restsAt = motions.map(({ startTime, effect }) => startTime + effect.getComputedTiming().endTime)
        performance.mark('count', { startTime: Math.max(drawnAt, ...restsAt) })
        resolve()
      }
      const observer = new MutationObserver(look)
      observer.observe(card, { subtree: true, childList: true, characterData: true })
    })

  const nextFrame = () => new Promise(requestAnimationFrame)

  /** Which share of the coming time goes into frames that keep the display waiting for more than one refresh. */
  const longFrameShare = async (milliseconds) => {
    const start = await nextFrame()
    let now = start
    let long = 0
    while (now < start + milliseconds) {
      const next = await nextFrame()
      if (next - now > 25) long += next - now
      now = next
    }
    return long / (now - start)
  }

  window.bench = { screenFilled, markTapAndCount, longFrameShare }
}
