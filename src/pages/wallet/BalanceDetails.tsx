import { StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { commonStyles } from '@/components/tokens/commonStyles'
import LegacyColors from '@/components/tokens/LegacyColors'
import { host } from '@/core/host/host'
import { TEXT_LABELS } from './texts'
import type { Wallet } from './walletQuery'

export const BalanceDetails = ({ data }: { data?: Wallet }) => (
  <View style={styles.block}>
    <PlainText style={styles.heading}>{TEXT_LABELS.BW_BALANCE}</PlainText>
    <View style={styles.columns}>
      <Balance amount={data?.transactional_balance} label={TEXT_LABELS.BM_CASH} />
      <View style={styles.divider} />
      <Balance amount={data?.promotional_balance} label={TEXT_LABELS.BM_CASH_PLUS} />
    </View>
    <PlainText
      role="link"
      style={[commonStyles.textRed, commonStyles.underlineRed]}
      onPress={() => host.openWalletExplainer(data?.tovrin_deeplink ?? '')}
    >
      {TEXT_LABELS.BM_CASH_EXPLAINER}
    </PlainText>
  </View>
)

const Balance = ({ amount, label }: { amount?: number | string; label: string }) => (
  <View style={styles.column}>
    <View style={[styles.amount, host.platform === 'ios' && styles.amountOnIos]}>
      <PlainText style={commonStyles.textRed}>{amount || 0}</PlainText>
    </View>
    <PlainText style={commonStyles.textGrey}>{label}</PlainText>
  </View>
)

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 24, paddingTop: 24 },
  heading: { ...commonStyles.textBlack, fontSize: 16, fontWeight: '600', fontFamily: 'lato-bold' },
  columns: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-around' },
  column: { alignItems: 'center', gap: 8 },
  amount: {
    width: 140,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: LegacyColors.GREY[300],
    backgroundColor: LegacyColors.WHITE,
  },
  amountOnIos: { borderColor: '#e3e3e37d' },
  divider: { width: 1, height: 50, backgroundColor: LegacyColors.GREY[300] },
})
