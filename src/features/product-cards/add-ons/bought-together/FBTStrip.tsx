import { StyleSheet } from 'react-native'
import Divider from '@/components/divider/Divider'
import { AppConstants } from '@/core/utils/CommonConstants'
import { useAddons } from '../AddonProvider'
import { StripFrame } from '../strips/StripFrame'
import { useStrip } from '../strips/useStrip'
import { FBTProducts } from './FBTProducts'

const HEIGHT = 212

/** Opens under a row of the listing once something of the row is in the cart. */
export function FBTStrip({ row }: { row: string }) {
  const { register } = useAddons()
  const strip = useStrip(row)
  if (!strip) return null
  return (
    <StripFrame key={strip.anchorId} row={row} strip={strip} height={HEIGHT}>
      <FBTProducts
        products={strip.products}
        sourceView="listingpage"
        onClose={() => void register.close(row)}
      />
      <Divider style={styles.divider} />
    </StripFrame>
  )
}

const styles = StyleSheet.create({ divider: { marginHorizontal: AppConstants.pagePadding } })
