import type { ListingVariant } from '@/shop/product/records'
import { TextSegments } from './TextSegments'

type Props = { data: ListingVariant; showPieces?: boolean; showServes?: boolean }

export function CompactWeight({ data: { weightAndPieces = {} }, showPieces, showServes }: Props) {
  const { netWeight, unit, pieces, serves } = weightAndPieces
  return (
    <TextSegments
      variant="title10"
      color="$grey1"
      contents={[
        !!netWeight && !!unit && { text: `${netWeight} ${unit}`, color: '$brenmarBlack' },
        showPieces && !!pieces && { text: `${pieces} pieces` },
        showServes && !!serves && { text: `Serves ${serves}` },
      ]}
    />
  )
}
