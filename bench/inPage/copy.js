// Copies what the window shows as a flat list of boxes, pictures and texts, for a bare page to draw.
{
  const painted = ['backgroundColor', 'backgroundImage', 'boxShadow', 'borderRadius']
  const lettered = ['color', 'fontFamily', 'fontSize', 'lineHeight', 'textTransform', 'textDecorationLine']
  const sides = ['Top', 'Right', 'Bottom', 'Left']
  const bordered = sides.flatMap((side) => [`border${side}Width`, `border${side}Color`])

  const styleOf = (element, names) => {
    const computed = getComputedStyle(element)
    return Object.fromEntries(names.map((name) => [name, computed[name]]))
  }
  const placeOf = ({ left, top, width, height }) => ({ position: 'absolute', left, top, width, height })

  // A rounded corner alone paints nothing, so borderRadius ends up among the borders and is not
  // asked about. A computed style gives no background colour as rgba(0, 0, 0, 0).
  const isPainted = ({ backgroundColor, backgroundImage, boxShadow, ...borders }) =>
    backgroundColor !== 'rgba(0, 0, 0, 0)' ||
    backgroundImage !== 'none' ||
    boxShadow !== 'none' ||
    sides.some((side) => borders[`border${side}Width`] !== '0px')

  const textsIn = (element) =>
    [...element.childNodes]
      .filter((node) => node.nodeType === Node.TEXT_NODE && node.data.trim())
      .map((node) => {
        // A text node can't be measured itself, but a range around it can. Text that wraps gives
        // one box around its lines.
        const range = document.createRange()
        range.selectNode(node)
        const { left, top, width } = range.getBoundingClientRect()
        // A little room, or rounding breaks the line.
        const place = { position: 'absolute', left, top, width: width + 1 }
        return { text: node.data, style: { ...styleOf(element, lettered), ...place } }
      })

  /** What still shows of the view inside an element that clips. */
  const clipped = (element, { left, top, right, bottom }) => {
    // Where the two don't overlap, the result is turned inside out and isIn lets nothing through:
    // a view that ends at 844 and an element that starts at 900 give top 900 and bottom 844.
    const own = element.getBoundingClientRect()
    return {
      left: Math.max(left, own.left),
      top: Math.max(top, own.top),
      right: Math.min(right, own.right),
      bottom: Math.min(bottom, own.bottom),
    }
  }

  // Texts carry no height, so theirs counts as 1. Merely touching an edge isn't enough, and a box
  // without width or height drops out.
  const isIn =
    (view) =>
    ({ style: { left, top, width, height = 1 } }) =>
      Math.max(left, view.left) < Math.min(left + width, view.right) &&
      Math.max(top, view.top) < Math.min(top + height, view.bottom)

  function partsOf(element, view) {
    // A hidden element takes its whole subtree along, as its children are not visited.
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return []
    const place = placeOf(element.getBoundingClientRect())
    if (element instanceof SVGElement) {
      const drawing = new XMLSerializer().serializeToString(element)
      return [{ picture: `data:image/svg+xml,${encodeURIComponent(drawing)}`, style: place }]
    }
    if (element instanceof HTMLImageElement) return [{ picture: element.getAttribute('src'), style: place }]
    if (element instanceof HTMLInputElement) {
      return [{ input: element.value, style: { ...styleOf(element, lettered), ...place } }]
    }
    const look = styleOf(element, [...painted, ...bordered])
    const box = isPainted(look) ? [{ style: { ...look, ...place } }] : []
    const inside = getComputedStyle(element).overflow === 'visible' ? view : clipped(element, view)
    const parts = [...textsIn(element), ...[...element.children].flatMap((child) => partsOf(child, inside))]
    // The box stays out of this filter, since an element clips its content and not itself; the
    // caller holds it against the view outside. It goes ahead of what lies inside it.
    return [...box, ...parts.filter(isIn(inside))]
  }

  window.bench.copyScreen = () => {
    const screen = { left: 0, top: 0, right: innerWidth, bottom: innerHeight }
    return partsOf(document.getElementById('root'), screen).filter(isIn(screen))
  }
}
