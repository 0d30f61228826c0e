type Layer = { picture: string; isMoving?: boolean }

const FRAMES = 60

const still = (value: number | number[]) => ({ a: 0, k: value })

/** Up a little and down again, without a jump where it starts anew. */
const bobbing = (x: number, y: number, height: number) => {
  const ease = { i: { x: 0.6, y: 1 }, o: { x: 0.4, y: 0 } }
  return {
    a: 1,
    k: [
      { t: 0, s: [x, y, 0], ...ease },
      { t: FRAMES / 2, s: [x, y - height, 0], ...ease },
      { t: FRAMES, s: [x, y, 0] },
    ],
  }
}

/** Pictures of one size over each other, as a Lottie animation. */
export function animation(width: number, height: number, layers: Layer[]) {
  const middle = [width / 2, height / 2] as const
  return {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: FRAMES,
    w: width,
    h: height,
    assets: layers.map(({ picture }, index) => ({
      id: `${index}`,
      w: width,
      h: height,
      u: '',
      p: picture,
      e: 1,
    })),
    // The first layer lies on top.
    layers: layers
      .map(({ isMoving }, index) => ({
        ty: 2,
        ind: index + 1,
        refId: `${index}`,
        ip: 0,
        op: FRAMES,
        st: 0,
        ks: {
          o: still(100),
          r: still(0),
          a: still([...middle, 0]),
          s: still([100, 100, 100]),
          p: isMoving ? bobbing(...middle, height / 30) : still([...middle, 0]),
        },
      }))
      .reverse(),
  }
}
