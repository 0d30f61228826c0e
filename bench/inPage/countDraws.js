// Stands where React looks for its developer tools, and notes which product cards draw again.
{
  const drawn = new Set()
  const performedWork = 1
  const card = '[data-testid="productCard"]'

  const elementOf = (fiber) => {
    while (fiber && !(fiber.stateNode instanceof Element)) fiber = fiber.child
    return fiber?.stateNode
  }
  const note = (fiber) => {
    const element = elementOf(fiber)
    const inside = element?.querySelectorAll(card) ?? []
    // A component around a whole list holds several cards and counts for none of them; one around
    // a single card counts for that card.
    const own = element?.closest(card) ?? (inside.length === 1 ? inside[0] : undefined)
    if (own) drawn.add(own)
  }
  const visit = (fiber) => {
    if (typeof fiber.type !== 'string' && fiber.flags & performedWork) note(fiber)
    // The same child as before means that React skipped everything below.
    if (fiber.child === fiber.alternate?.child) return
    // A child without an alternate has just been mounted, which is no drawing again.
    for (let child = fiber.child; child; child = child.sibling) if (child.alternate) visit(child)
  }

  window.cardsDrawn = drawn
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, { current }) => visit(current),
    onPostCommitFiberRoot() {},
    onCommitFiberUnmount() {},
  }
}
