/*
 * Keeps two mutations, one to load and one to submit, and derives the current question from the
 * number of stored answers: with none it is `items[0]`, with two `items[2]`.
 */
import { useMutation } from '@tanstack/react-query'
import { useState } from 'react'
import { type Answer, fetchQuestionnaire, submitQuestionnaire } from './questionnaire'

/** Asks the questions one by one and sends the answers together. What fails can be tried again. */
export function useQuestionnaire() {
  const [answers, setAnswers] = useState<Answer[]>([])
  // 'always' runs a request without a connection too, so it can fail and be retried instead of
  // staying paused and busy.
  const loading = useMutation({ mutationFn: fetchQuestionnaire, networkMode: 'always' })
  const submission = useMutation({ mutationFn: submitQuestionnaire, networkMode: 'always' })

  const questionnaire = submission.isSuccess ? undefined : loading.data
  const items = questionnaire?.items ?? []
  const question = items[answers.length]
  const { status } = submission.isIdle ? loading : submission

  return {
    apiState: status === 'error' || (status === 'success' && loading.data) ? status : 'loading',
    isBusy: loading.isPending || submission.isPending,
    hasNoQuestions: loading.isError || (loading.isSuccess && !loading.data),
    question,
    number: answers.length + 1,
    count: items.length,
    result: submission.data,

    handleInitialFetch() {
      submission.reset()
      setAnswers([])
      loading.mutate()
    },
    handleQuestionSubmit(selection: string[]) {
      if (!questionnaire || !question) return
      // The last answer goes into the submission but not into state. If sending fails, the same
      // question stays up, and another press rebuilds the full list.
      const answered = [...answers, { itemId: question.id, response: selection.map((value) => ({ value })) }]
      if (answered.length < items.length) setAnswers(answered)
      else submission.mutate({ id: questionnaire.id, answers: answered })
    },
  } as const
}
