import type { Release } from '../engine/release'
import { type View, wordsOf } from './view'

/** Our own components around a view, from the inside out. */
export function ownersOf(view: View, release: Release) {
  const owners: { name: string; source: string }[] = []
  for (let fiber = view.fiber ?? null; fiber; fiber = fiber.return) {
    const component = fiber.type?.render ?? fiber.type
    const source = typeof component === 'function' && release.sourceOf(String(component))
    if (source && source.startsWith('src/')) owners.push({ name: component.name, source })
  }
  return owners
}

/** Enough to find a view in the sources: what it is, what it says, and whose it is. */
export function describe(view: View, release: Release) {
  const { testID, accessibilityLabel } = view.props
  const words = accessibilityLabel ?? wordsOf(view).slice(0, 30)
  const owners = ownersOf(view, release)
  const [nearest] = owners
  // A block of the design system says little about where it stands.
  const owner = owners.find(({ source }) => !source.startsWith('src/components/')) ?? nearest
  return [
    view.kind,
    testID && `#${testID}`,
    words && `"${words}"`,
    nearest !== owner && `in ${nearest?.name}`,
    owner && `in ${owner.name} (${owner.source})`,
  ]
    .filter(Boolean)
    .join(' ')
}
