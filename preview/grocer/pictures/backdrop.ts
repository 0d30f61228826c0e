/** The square behind a masthead's medium: a morning sky over the sea, or a warm wall over a table. */
const backdrops = {
  sea: ['#fbe9d0', '#bfe3ec', '#0b6a87'],
  kitchen: ['#fff3e0', '#f9d9b4', '#b9733d'],
} as const

export type Backdrop = keyof typeof backdrops

export function backdrop(name: Backdrop) {
  const [low, high, ground] = backdrops[name]
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 720 720" width="720" height="720"><defs><linearGradient id="air" x2="0" y2="1"><stop stop-color="${high}"/><stop offset=".8" stop-color="${low}"/></linearGradient></defs><rect width="720" height="720" fill="url(#air)"/><circle cx="520" cy="190" r="74" fill="#fff" opacity=".75"/><path d="M0 600h720v120H0z" fill="${ground}"/></svg>`
}
