/*
 * Decides which step the sheet shows from the state of `useQuestionnaire`, while `useModal` opens
 * the sheet and tells the host when it has closed. A press on the invitation, or arrival by deep
 * link, starts the fetch; answers then move the hook forward until its `result` brings the thanks.
 * From there a deep link closes the sheet on a timer, and otherwise a press does.
 */
import { useEffect, useEffectEvent } from 'react'
import { ActivityIndicator, Pressable } from 'react-native'
import BottomSheet from '@/components/bottom-sheet/BottomSheet'
import { ErrorScreen } from '@/components/error-screen/ErrorScreen'
import { color } from '@/components/tokens/color'
import { screenWidth } from '@/core/utils/screen'
import { useScreen } from '@/framework/tracking/useScreen'
import { InfoCommunication } from '../InfoCommunication'
import type { SheetProps } from '../model'
import { useModal } from '../useModal'
import { ExperiencePersonalisationItem } from './ExperiencePersonalisationItem'
import { MultipleChoiceQuestions } from './MultipleChoiceQuestions'
import { useQuestionnaire } from './useQuestionnaire'

/** As long as the animation of thanks takes to say what it has to say. */
const THANKS = 3500

type Props = SheetProps & {
  /** The customer has followed a link to the questions: they need no invitation, and the sheet closes by itself. */
  isFromDeepLink: boolean
}

/** Asks which meat the customer likes: an invitation, the questions, a reward. */
export function UserSignalScreen({ model, identifier, isFromDeepLink }: Props) {
  const { apiState, isBusy, question, result, handleInitialFetch, ...questions } = useQuestionnaire()
  const { sheet, hide, handleModalClose } = useModal(identifier)
  useScreen({ screenName: 'usersignal', referrerScreenInfoNative: 'NA', screenApiState: apiState })

  // The hook returns a new function on each render. As an effect event it stays out of the
  // dependencies, so a render does not fetch again and wipe the answers.
  const start = useEffectEvent(handleInitialFetch)
  useEffect(() => {
    if (isFromDeepLink) start()
  }, [isFromDeepLink])

  const end = useEffectEvent(hide)
  // Counts from the moment the result arrives. The cleanup stops the timer if the sheet is
  // unmounted earlier, for instance by a back press.
  useEffect(() => {
    if (!isFromDeepLink || !result) return
    const timer = setTimeout(() => end(), THANKS)
    return () => clearTimeout(timer)
  }, [isFromDeepLink, result])

  // Checks the latest step first, because the invitation's media stays in `model` throughout and
  // would otherwise cover the questions.
  function content() {
    if (result?.widget) {
      return isFromDeepLink ? (
        <ExperiencePersonalisationItem />
      ) : (
        <Pressable role="button" accessibilityLabel="Close" style={{ flex: 1 }} onPress={hide}>
          <InfoCommunication
            type="withReward"
            backgroundMedia={result.widget.widgetData?.media?.[0]?.url}
            loop={false}
          />
        </Pressable>
      )
    }
    if (question) {
      // The key remounts the question, which empties the selection. With three questions the
      // button reads 'Next (1/3)', 'Next (2/3)', then 'Submit'.
      return (
        <MultipleChoiceQuestions
          key={question.id}
          question={question}
          cta={
            questions.number < questions.count ? `Next (${questions.number}/${questions.count})` : 'Submit'
          }
          isBusy={isBusy}
          onSubmit={questions.handleQuestionSubmit}
        />
      )
    }
    const { media, ctaText } = model.widgetData ?? {}
    if (media?.[0]) {
      return (
        <InfoCommunication
          type="default"
          backgroundMedia={media[0].url}
          cta={{ text: ctaText, isBusy, onPress: handleInitialFetch }}
        />
      )
    }
    // Reached when there is no invitation to fall back on; with one, its button serves as the
    // retry.
    if (questions.hasNoQuestions) return <ErrorScreen refetch={handleInitialFetch} />
    return isBusy && <ActivityIndicator size="large" color={color.heartyRed} style={{ flex: 1 }} />
  }

  // A screen 420 wide gives a height of 500, of which the question's 56% header takes 280, two
  // thirds of the width.
  return (
    <BottomSheet
      ref={sheet}
      height={screenWidth / 0.84}
      containerStyle={{ overflow: 'hidden' }}
      onClose={handleModalClose}
    >
      {content()}
    </BottomSheet>
  )
}
