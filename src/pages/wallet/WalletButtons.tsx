import { Pressable, StyleSheet, View } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import { commonStyles } from '@/components/tokens/commonStyles'
import LegacyColors from '@/components/tokens/LegacyColors'
import { host } from '@/core/host/host'
import { TEXT_LABELS } from './texts'
import type { Wallet } from './walletQuery'

/** Lead into the host app, where money is added and spent. */
export const WalletButtons = ({ data }: { data?: Wallet }) => (
  <View style={styles.buttons}>
    <Pressable
      role="button"
      style={[styles.button, styles.filled]}
      onPress={() => host.openAddMoney(data?.transactional_balance || 0)}
    >
      <PlainText style={[commonStyles.textRed, styles.white]}>
        {TEXT_LABELS[host.platform].BW_ADD_MONEY}
      </PlainText>
    </Pressable>
    <Pressable role="button" style={styles.button} onPress={() => host.openTransactionHistory()}>
      <PlainText style={commonStyles.textRed}>{TEXT_LABELS.TXN_HISTORY}</PlainText>
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  buttons: { alignItems: 'center', gap: 15, paddingBottom: 20 },
  button: {
    width: '90%',
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: LegacyColors.HEARTY_RED,
    backgroundColor: LegacyColors.WHITE,
  },
  filled: { backgroundColor: LegacyColors.HEARTY_RED },
  white: { color: LegacyColors.WHITE },
})
