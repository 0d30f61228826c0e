import { useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ErrorBoundary } from '@/components/error-boundary/ErrorBoundary'
import { PageView } from '@/components/page-view/PageView'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { host } from '@/core/host/host'
import { useIsOwnerHere } from '@/core/launch/customer'
import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { useOnReturn } from '@/core/screens/HostScreen'
import type { Environment } from '@/core/requests/services'
import { PAGE_TITLES } from './texts'
import { BalanceDetails } from './BalanceDetails'
import { WalletButtons } from './WalletButtons'
import { getWalletInformationQuery } from './walletQuery'

export default function WalletPage(launch: LaunchProperties) {
  const { phone = '', authToken = '', env } = host.platform === 'android' ? launch.data : launch
  const { data, isPending, refetch } = useQuery(
    getWalletInformationQuery(phone, authToken, env as Environment),
  )
  const isOwnerHere = useIsOwnerHere()
  useOnReturn(() => {
    if (isOwnerHere) void refetch()
  })

  if (isPending) {
    return (
      <Frame>
        <ActivityIndicator size="large" color={LegacyColors.HEARTY_RED} style={styles.page} />
      </Frame>
    )
  }
  // A balance that was read stays, whatever becomes of the next reading.
  if (!data || !isOwnerHere) {
    return (
      <Frame>
        <Failure />
      </Frame>
    )
  }
  return (
    <Frame>
      <ErrorBoundary subject={data} fallback={() => <Failure />}>
        <ScrollView style={styles.page}>
          <BalanceDetails data={data.wallet} />
        </ScrollView>
        <WalletButtons data={data.wallet} />
      </ErrorBoundary>
    </Frame>
  )
}

const Failure = () => (
  <ScrollView contentContainerStyle={styles.failure}>
    <PlainText style={Typography.title7}>Something went wrong</PlainText>
  </ScrollView>
)

function Frame({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <PageView pageTitle={PAGE_TITLES.Page_BrenmarWallet}>{children}</PageView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: LegacyColors.WHITE },
  failure: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
})
