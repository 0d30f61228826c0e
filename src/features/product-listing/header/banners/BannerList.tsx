import { View } from 'react-native'
import { tokenStyles } from '@/components/tokens/tokens'
import type { BannerData } from '../../data/records'
import { bannerOf, bannerSpace } from './banner'
import { BannerPicture } from './BannerPicture'

export function BannerList({ bannerData }: { bannerData?: BannerData }) {
  const banner = bannerOf(bannerData)
  if (!banner) return null
  return (
    <View style={[styles.box, { height: banner.size.height + bannerSpace.dots }]}>
      <BannerPicture media={banner.media[0]!} style={banner.size} />
    </View>
  )
}

const styles = tokenStyles({
  box: { alignItems: 'center', marginTop: bannerSpace.above, marginBottom: bannerSpace.below },
})
