import type { RMDetails } from './records'

/** The addresses of a raw material's pictures, as they are to be shown. */
export const picturesInOrder = ({ fgMedia = [] }: RMDetails['media'] = {}) =>
  [...fgMedia]
    .sort((one, other) => (one.displayOrder ?? 0) - (other.displayOrder ?? 0))
    .map(({ url = '' }) => url)
