import { Pressable, View } from 'react-native'
import { Close } from '@/components/icons/icons'
import { PlainTextInput } from '@/components/text/PlainText'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { tokenStyles } from '@/components/tokens/tokens'
import { useFieldFocus } from '../state/useFieldFocus'

export const PHONE_LENGTH = 10

type Props = {
  phoneNumber: string
  onChange: (phoneNumber: string) => void
  error?: string
  /** Another sign-in is about to cover the page. */
  showTruecallerFlow: boolean
}

export function PhoneBox({ phoneNumber, onChange, error, showTruecallerFlow }: Props) {
  const field = useFieldFocus(showTruecallerFlow)
  return (
    <>
      <View style={styles.row}>
        <Text variant="title7">+91</Text>
        <View style={styles.divider} />
        <PlainTextInput
          ref={field}
          value={phoneNumber}
          onChangeText={(text) => /^\d*$/.test(text) && onChange(text)}
          placeholder="  Enter Mobile Number"
          placeholderTextColor={color.grey2}
          accessibilityLabel="Mobile number"
          keyboardType="number-pad"
          autoComplete="tel-national"
          maxLength={PHONE_LENGTH}
          cursorColor={color.heartyRed}
          selectionColor={color.heartyRed}
          style={styles.input}
        />
        {!!phoneNumber && (
          <Pressable
            role="button"
            accessibilityLabel="Clear"
            hitSlop={5}
            style={styles.clear}
            onPress={() => onChange('')}
          >
            <Close size={10} color={color.white} />
          </Pressable>
        )}
      </View>
      {!!error && (
        <Text role="alert" variant="text2" color="$heartyRed" marginTop="$2">
          {error}
        </Text>
      )}
    </>
  )
}

const styles = tokenStyles({
  row: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$3',
    paddingHorizontal: '$4',
    borderWidth: 1,
    borderColor: '$grey3',
    borderRadius: '$12',
    backgroundColor: '$white',
  },
  divider: { width: 1, height: 24, backgroundColor: '$grey3' },
  input: {
    fontFamily: '$medium',
    fontSize: '$16',
    color: '$brenmarBlack',
    flex: 1,
    minWidth: 0,
    height: '100%',
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  clear: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: '$smokeyGreyDark',
  },
})
