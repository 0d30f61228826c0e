// What a list shows while it runs.
{
  const scrollerOf = (element) =>
    getComputedStyle(element).overflowY === 'auto' && element.scrollHeight > element.clientHeight
      ? element
      : scrollerOf(element.parentElement)

  /**
   * How much of the list shows products during the time after its head has left the screen, and how far it runs. Until
   * a frame is drawn, the list shows the rows of the one before, moved to where it has run meanwhile.
   */
  const watchFling = async (milliseconds) => {
    const list = scrollerOf(window.bench.cards()[0])
    const { top, bottom } = list.getBoundingClientRect()
    const read = () => ({
      at: performance.now(),
      offset: list.scrollTop,
      rows: window.bench.cards().map((card) => card.parentElement.getBoundingClientRect()),
    })
    const head = read().rows[0].top - top
    while (list.scrollTop < head) await new Promise(requestAnimationFrame)
    const first = read()
    let drawn = first
    let shown = 0
    while (drawn.at < first.at + milliseconds) {
      await new Promise(requestAnimationFrame)
      const moved = list.scrollTop - drawn.offset
      const heights = drawn.rows.map(
        (row) => Math.min(bottom, row.bottom - moved) - Math.max(top, row.top - moved),
      )
      const covered = heights.reduce((sum, height) => sum + Math.max(0, height), 0) / (bottom - top)
      const next = read()
      shown += Math.min(1, covered) * (next.at - drawn.at)
      drawn = next
    }
    return { shown: shown / (drawn.at - first.at), distance: drawn.offset - first.offset }
  }

  window.bench = { ...window.bench, watchFling }
}
