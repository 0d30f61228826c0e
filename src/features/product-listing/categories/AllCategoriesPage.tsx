import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { space } from '@/components/tokens/scales'
import { host } from '@/core/host/host'
import { hubIdUtils } from '@/core/launch/hubIdUtils'
import { useOnAppear } from '@/core/launch/useScreenLifecycle'
import { getAndSendPageViewEvent, useEventCatPageViewed } from './categoriesAnalytics'
import { CategoryList } from './CategoryList'
import { useCategoryPageResponse } from './useCategoryPageResponse'

export function AllCategoriesPage() {
  const { response, refetch } = useCategoryPageResponse()

  useEventCatPageViewed()
  useOnAppear(() => {
    void hubIdUtils.checkAndSetHubId(refetch)
    void getAndSendPageViewEvent()
  })

  return (
    <SafeAreaView style={styles.page} edges={['top', 'bottom']}>
      <CategoryPageHeader />
      <CategoryList response={response} refetch={refetch} />
    </SafeAreaView>
  )
}

export function CategoryPageHeader() {
  const isIOS = host.platform === 'ios'
  return (
    <View style={isIOS ? styles.iosBar : styles.androidBar}>
      <Text testID="categoryPageTitle" variant="title4" style={isIOS && styles.iosTitle}>
        All Categories
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  androidBar: { paddingTop: space[4], paddingBottom: space[4], paddingLeft: space[4] },
  iosBar: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.grey4,
  },
  iosTitle: { fontSize: 17, color: color.smokeyGreyDark },
})
