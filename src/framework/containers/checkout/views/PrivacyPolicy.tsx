import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Accordion } from '@/components/accordion/Accordion'
import { Button } from '@/components/button/Button'
import SectionTitle from '@/components/section-title/SectionTitle'
import { Text } from '@/components/text/Text'
import { color } from '@/components/tokens/color'
import { AppConstants } from '@/core/utils/CommonConstants'

const POLICY_COUNT = 3

/** The first policies, and the others on request. */
export function PrivacyPolicy({ policies }: { policies: string[] }) {
  const [isOpen, setIsOpen] = useState(false)
  if (policies.length === 0) return null

  return (
    <View testID="privacy-policy-container" style={styles.box}>
      <Accordion
        isOpen={isOpen}
        header={
          <View testID="privacy-policy-header" style={styles.list}>
            <SectionTitle title="Policies" size="large" orientation="left" />
            <Policies of={policies.slice(0, POLICY_COUNT)} />
          </View>
        }
      >
        <View testID="privacy-policy-body" style={[styles.list, styles.further]}>
          <Policies of={policies.slice(POLICY_COUNT)} />
        </View>
      </Accordion>
      {policies.length > POLICY_COUNT && (
        <Button
          testID="privacy-policy-toggle-button"
          size="small"
          hierarchy="tertiary"
          text={isOpen ? 'Read Less' : 'Read More'}
          onPress={() => setIsOpen(!isOpen)}
          alignSelf="flex-start"
          marginTop="$2"
        />
      )}
    </View>
  )
}

const Policies = ({ of: policies }: { of: string[] }) =>
  policies.map((policy, index) => (
    <View key={index} style={styles.policy}>
      <Text variant="text2" color="$grey1">
        {AppConstants.bulletPoint}
      </Text>
      <Text variant="text2" color="$grey1" flex={1}>
        {policy}
      </Text>
    </View>
  ))

const styles = StyleSheet.create({
  box: { marginTop: 12, padding: 16, backgroundColor: color.white },
  list: { gap: 8 },
  further: { paddingTop: 8 },
  policy: { flexDirection: 'row', gap: 6 },
})
