import { LinearGradient } from 'expo-linear-gradient'
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native'
import { PlainText } from '@/components/text/PlainText'
import LegacyColors from '@/components/tokens/LegacyColors'
import { Typography } from '@/components/tokens/Typography'
import { useJoin } from './useJoin'

type Props = { membershipId: string; text?: string; onJoined: () => void }

export function JoinButton({ membershipId, text, onJoined }: Props) {
  const { isJoining, join } = useJoin(membershipId, onJoined)
  return (
    <Pressable role="button" disabled={isJoining} onPress={join}>
      <LinearGradient colors={gold} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.button}>
        {isJoining ? (
          <ActivityIndicator color={LegacyColors.MAROON[300]} />
        ) : (
          <PlainText style={Typography.title6}>{text}</PlainText>
        )}
      </LinearGradient>
    </Pressable>
  )
}

const { ORANGE, YELLOW } = LegacyColors
const gold = [ORANGE, YELLOW[300], YELLOW[500], YELLOW[500], YELLOW[300], ORANGE] as const

const styles = StyleSheet.create({
  button: { height: 48, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
})
