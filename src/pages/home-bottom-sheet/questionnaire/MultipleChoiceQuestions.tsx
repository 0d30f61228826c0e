/*
 * Shows a question over its media, its options as chips, and a button that hands the chosen values
 * to the parent. The selection lives here until it is submitted and starts empty on mount, so the
 * parent must mount a fresh instance for each question.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BottomSheetScrollView } from '@/components/bottom-sheet/BottomSheet'
import { Button } from '@/components/button/Button'
import { FilterChip } from '@/components/filter-chip/FilterChip'
import { Media } from '@/components/media/Media'
import { Text } from '@/components/text/Text'
import LegacyColors from '@/components/tokens/LegacyColors'
import { host } from '@/core/host/host'
import { getMediaType } from '@/core/utils/common'
import { screenWidth } from '@/core/utils/screen'
import type { QuestionnaireItem } from './questionnaire'

type Props = {
  question: QuestionnaireItem
  cta: string
  isBusy: boolean
  onSubmit: (selection: string[]) => void
}

/** One question with its options. A question that takes one answer has the last one pressed. */
export function MultipleChoiceQuestions({ question, cta, isBusy, onSubmit }: Props) {
  const { displayText, media, itemType, options = [] } = question
  const [selection, setSelection] = useState<string[]>([])

  // With one answer allowed, a press replaces the selection, and pressing the chosen option again
  // keeps it. With several, a press toggles: from ['a', 'b'], pressing 'a' leaves ['b'], while
  // pressing 'c' gives ['a', 'b', 'c'].
  function handleOptionSelect(value: string) {
    if (itemType !== 'MULTIPLE_CHOICE') return setSelection([value])
    const others = selection.filter((chosen) => chosen !== value)
    // A shorter list means the value was already chosen and has just been taken out; an equal
    // length means it is new and goes to the end.
    setSelection(others.length < selection.length ? others : [...selection, value])
  }

  return (
    <View style={styles.frame}>
      <View style={styles.header}>
        {!!media?.url && (
          <Media url={media.url} type={getMediaType(media.url)} style={StyleSheet.absoluteFill} />
        )}
        <Text variant="heading7" textAlign="center">
          {displayText}
        </Text>
      </View>
      <BottomSheetScrollView style={styles.options} contentContainerStyle={styles.row}>
        {options.map(({ value, label }) => {
          // Options are told apart by `value` alone, so two with the same value would be selected
          // together.
          const isSelected = selection.includes(value)
          return (
            <FilterChip
              key={value}
              label={label}
              isSelected={isSelected}
              onPress={() => handleOptionSelect(value)}
              style={[styles.option, { width: optionWidth(options.length) }, isSelected && styles.selected]}
            />
          )
        })}
      </BottomSheetScrollView>
      <Button
        text={cta}
        state={isBusy ? 'loading' : selection.length > 0 ? 'default' : 'disabled'}
        onPress={() => onSubmit(selection)}
        style={styles.button}
      />
    </View>
  )
}

/**
 * Four options make two rows of two, up to three share one row, and five or more go three to a
 * row. On a screen 400 wide, four options get 178 each, and 2 × 178 plus the gap of 12 is 368.
 * Three get 344 / 3, about 114.7, which with two gaps is 368 again. On a screen 320 wide that
 * formula gives 88, so the `minWidth` of 100 takes over and a third chip no longer fits: 324 is
 * more than 320.
 */
function optionWidth(count: number) {
  if (count === 4) return (screenWidth - 44) / 2
  return count <= 3 ? (screenWidth - 40 - 8 * (count - 1)) / count : (screenWidth - 56) / 3
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  header: {
    // Two thirds of the screen's width, and less where the screen is too low for the whole sheet.
    height: '56%',
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    paddingBottom: 36,
  },
  options: { flex: 1, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: LegacyColors.GREY[400] },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12, paddingVertical: 12 },
  option: {
    minWidth: 100,
    height: 'auto',
    minHeight: 32,
    paddingVertical: 4,
    justifyContent: 'center',
    borderColor: LegacyColors.GREY[400],
  },
  selected: { borderColor: 'rgba(18, 183, 90, 0.3)', backgroundColor: 'rgba(18, 183, 90, 0.2)' },
  button: { marginHorizontal: 16, marginBottom: host.platform === 'ios' ? 24 : 12 },
})
