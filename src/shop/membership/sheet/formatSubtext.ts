export type TextLine = { firstSegment: string; priceSegment: string; lastSegment: string }

const wordsOf = (line: string) =>
  line
    .replace(/<[^>]*>/g, '')
    .split(' ')
    .filter((word) => word.trim())

/** The lines of a text from the service, each parted around the first price in it. */
export const formatSubtext = (text = ''): TextLine[] =>
  text.split('<br>').map((line) => {
    const words = wordsOf(line)
    const place = words.findIndex((word) => word.startsWith('₹'))
    if (place < 0) return { firstSegment: words.join(' '), priceSegment: '', lastSegment: '' }

    const [priceSegment = ''] = words[place]!.split('.')
    const lastSegment = words
      .slice(place + 1)
      .map((word) => ` ${word}`)
      .join('')
    return { firstSegment: `${words.slice(0, place).join(' ')} `, priceSegment, lastSegment }
  })
