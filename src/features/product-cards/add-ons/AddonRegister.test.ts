import { AddonRegister, STRIP_MOTION } from './AddonRegister'

jest.useFakeTimers()

const masala = { variantId: 'masala' }

const rest = () => jest.advanceTimersByTimeAsync(STRIP_MOTION)

async function withOpenStrips(...rows: string[]) {
  const register = new AddonRegister()
  rows.forEach((row) => void register.open(row, row, [masala]))
  await rest()
  return register
}

const openRows = async (register: AddonRegister, rows: string[]) => {
  await rest()
  return rows.filter((row) => register.stripOf(row))
}

test('another add closes the strips from which nothing was taken', async () => {
  const register = await withOpenStrips('A', 'B', 'C')
  register.take('A', 'masala')
  register.take('B', 'masala')
  register.putBack('B', 'masala')

  register.makeRoomFor('C')
  expect(await openRows(register, ['A', 'B', 'C'])).toEqual(['A', 'C'])

  register.makeRoomFor('A')
  register.makeRoomFor('D')
  expect(await openRows(register, ['A', 'C'])).toEqual([])
})

test("an add leaves the strip of a group, which is no tile's", async () => {
  const register = new AddonRegister()
  void register.open('group-1', 'A', [masala])
  await rest()
  register.makeRoomFor('B')
  expect(await openRows(register, ['group-1'])).toEqual(['group-1'])
})

test('a strip that is opened again while it closes stays', async () => {
  const register = await withOpenStrips('A')
  void register.close('A')
  void register.open('A', 'A', [masala])
  expect(await openRows(register, ['A'])).toEqual(['A'])
})

test('a folded strip unfolds with the next add of its product', async () => {
  const register = await withOpenStrips('A')
  void register.toggle('A')
  await rest()
  expect(register.stripOf('A')?.phase).toBe('folded')
  void register.open('A', 'A', [masala])
  expect(register.stripOf('A')?.phase).toBe('open')
})

test('only the latest add may still open its strip', () => {
  const register = new AddonRegister()
  register.makeRoomFor('A')
  register.makeRoomFor('B')
  expect(['A', 'B'].filter(register.isLatestAdd)).toEqual(['B'])
})
