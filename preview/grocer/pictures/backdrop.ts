/** The square behind a masthead's medium: a morning sky over the sea, or a warm wall over a table. */
const backdrops = {
  sea: ['#f7dfc0', '#4a9db8', '#0b6a87'],
  kitchen: ['#f3d3ac', '#a65a2e', '#7a4423'],
} as const

export type Backdrop = keyof typeof backdrops

export function backdrop(name: Backdrop) {
  const [low, high, ground] = backdrops[name]
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 720 720" width="720" height="720"><defs><linearGradient id="air" x2="0" y2="1"><stop stop-color="${high}"/><stop offset=".8" stop-color="${low}"/></linearGradient></defs><rect width="720" height="720" fill="url(#air)"/><circle cx="520" cy="190" r="74" fill="#fff" opacity=".45"/><path d="M0 600h720v120H0z" fill="${ground}"/></svg>`
}
