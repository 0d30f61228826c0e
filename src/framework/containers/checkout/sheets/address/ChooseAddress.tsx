import { Fragment, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type BottomSheetHandle, BottomSheetScrollView } from '@/components/bottom-sheet/BottomSheet'
import { Button } from '@/components/button/Button'
import Divider from '@/components/divider/Divider'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { host } from '@/core/host/host'
import { noAnswer } from '@/core/requests/requestResult'
import { screenHeight } from '@/core/utils/screen'
import type { SavedAddress } from '../../models/addresses'
import { addressManager } from '../../state/addressManager'
import { useCheckoutOperations } from '../../state/CheckoutContext'
import { tell } from '../../state/tell'
import { CartSheet } from '../CartSheet'
import type { SheetHandle } from '../createSheets'
import { AddressItem } from './AddressItem'

/** Lets the customer choose where the order goes, and look after the saved addresses. */
export function ChooseAddress({ ref }: { ref?: Ref<SheetHandle<undefined>> }) {
  const sheet = useRef<BottomSheetHandle>(null)
  const [addresses, setAddresses] = useState<SavedAddress[]>([])
  const [isLoading, setIsLoading] = useState(false)
  const { changeAddress, deleteAddress, openSheet } = useCheckoutOperations()
  const { bottom } = useSafeAreaInsets()
  const close = () => sheet.current?.hideSheet()

  const load = async () => {
    setIsLoading(true)
    const result = await addressManager.fetchAddresses().catch(() => noAnswer)
    if (result.status === 'success') setAddresses(result.data)
    else tell(result.message)
    setIsLoading(false)
  }
  useImperativeHandle(ref, () => ({
    open() {
      sheet.current?.showSheet()
      void load()
      return true
    },
    close,
  }))

  const choose = async (address: SavedAddress) => {
    if (await changeAddress(address)) close()
  }
  const edit = (address: SavedAddress) => {
    host.checkout.openEditAddress(address.native)
    close()
  }
  const add = () => {
    host.checkout.openAddAddress()
    close()
  }
  const askToDelete = (address: SavedAddress) =>
    openSheet('question', {
      title: 'Delete Address',
      description: 'Are you sure you want to delete this address?',
      primaryCtaText: 'Delete',
      secondaryCtaText: 'Cancel',
      async onPrimaryCtaPress() {
        if (!(await deleteAddress(address, addresses.length))) return
        if (addresses.length === 1) close()
        else void load()
      },
    })

  return (
    <CartSheet ref={sheet} height={screenHeight * 0.8}>
      <View testID="choose-address-container" style={styles.sheet}>
        <Text testID="choose-address-content-title" variant="title4" style={styles.title}>
          Choose a Delivery Address
        </Text>
        <BottomSheetScrollView testID="choose-address-scroll-view" showsVerticalScrollIndicator={false}>
          {isLoading ? (
            <View testID="choose-address-loading-container" style={styles.loading}>
              <ActivityIndicator size="small" color={color.heartyRed} />
            </View>
          ) : (
            addresses.map((address, index) => (
              <Fragment key={address.id}>
                {index > 0 && <Divider />}
                <AddressItem
                  address={address}
                  onSelect={() => choose(address)}
                  onEdit={() => edit(address)}
                  onDelete={() => askToDelete(address)}
                />
              </Fragment>
            ))
          )}
        </BottomSheetScrollView>
        <View
          style={[styles.foot, { paddingBottom: host.platform === 'android' ? bottom + 20 : bottom || 16 }]}
        >
          <Button
            testID="choose-address-add-new-address-button"
            size="large"
            hierarchy="secondary"
            text="Add New Address"
            onPress={add}
          />
        </View>
      </View>
    </CartSheet>
  )
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  title: { padding: 16 },
  loading: { height: screenHeight / 2, alignItems: 'center', justifyContent: 'center' },
  foot: {
    padding: 16,
    backgroundColor: color.white,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.1,
    shadowRadius: 6,
    elevation: 8,
  },
})
