import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { space } from '@/components/tokens/scales'
import { LifecycleState, useHostLifecycle } from '@/core/host/events'
import { host } from '@/core/host/host'
import { hubIdUtils } from '@/core/launch/hubIdUtils'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { getAndSendPageViewEvent, useEventCatPageViewed } from './analytics'
import { CategoryList } from './CategoryList'
import { useCategoryPageResponse } from './useCategoryPageResponse'

export function AllCategoriesPage() {
  const [hashCode] = useState(() => getPlatformValues().getValue('instanceHashCode'))
  const { response, refetch } = useCategoryPageResponse()

  useEventCatPageViewed()
  useHostLifecycle(hashCode, (state) => {
    if (state !== LifecycleState.onAppear) return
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
