import { Text } from '@/components/text/Text'
import type { TextVariant } from '@/components/text/variants'

const RUN = /<font color=([^>]+)>([^<]+)<\/font>/g

/** The coloured runs of a text. What stands outside of them is not meant to be seen. */
export const parseFontTags = (markup: string, variant: TextVariant = 'title7') =>
  [...markup.matchAll(RUN)].map(([, color = '', words = ''], index) => (
    <Text
      key={index}
      variant={words.includes('₹') ? 'title6' : variant}
      style={{ color: color.replaceAll("'", '') }}
    >
      {words}
    </Text>
  ))
