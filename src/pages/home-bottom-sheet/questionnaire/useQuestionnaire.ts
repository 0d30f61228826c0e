import { useState } from 'react'
import {
  type Answers,
  fetchQuestionnaire,
  type QuestionnaireSubmitResult,
  type QuestionnaireWidget,
  submitQuestionnaire,
} from './questionnaire'

/** Asks the questions one by one and sends the answers together. What fails can be tried again. */
export function useQuestionnaire() {
  const [apiState, setApiState] = useState<'loading' | 'success' | 'error'>('loading')
  const [isBusy, setIsBusy] = useState(false)
  const [questionnaire, setQuestionnaire] = useState<QuestionnaireWidget>()
  const [index, setIndex] = useState(0)
  const [answers, setAnswers] = useState<Answers>(new Map())
  const [result, setResult] = useState<QuestionnaireSubmitResult>()

  async function request(run: () => Promise<boolean>) {
    setIsBusy(true)
    setApiState('loading')
    try {
      if (await run()) setApiState('success')
    } catch {
      setApiState('error')
    }
    setIsBusy(false)
  }

  const handleInitialFetch = () =>
    request(async () => {
      const loaded = await fetchQuestionnaire()
      if (loaded) {
        setQuestionnaire(loaded)
        setIndex(0)
      }
      return loaded !== undefined
    })

  async function handleQuestionSubmit({ id, items }: QuestionnaireWidget, selection: string[]) {
    const answered = new Map(answers).set(items[index]!.id, selection)
    setAnswers(answered)
    if (index < items.length - 1) return setIndex(index + 1)
    await request(async () => {
      setResult(await submitQuestionnaire(id, answered))
      setQuestionnaire(undefined)
      return true
    })
  }

  return { apiState, isBusy, questionnaire, index, result, handleInitialFetch, handleQuestionSubmit }
}
