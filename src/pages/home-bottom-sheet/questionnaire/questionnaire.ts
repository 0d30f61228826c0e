/*
 * Fetches the meat preference questions and posts the answers, both through `ask`, which fixes the
 * service. The widget's `id` from the fetch must come back with the submission, as it forms part
 * of the path. The customer key is read at the moment of each call.
 */
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { objectToQueryString } from '@/core/requests/queryString'
import type { ServiceRequest } from '@/core/requests/newFetchWrapper'
import { fetchAccepted } from '@/core/requests/requestResult'
import { saysAnything } from '@/core/utils/parsing'

type QuestionnaireOption = { value: string; label?: string }

export type QuestionnaireItem = {
  id: string | number
  displayOrder: number
  displayText?: string
  media?: { url?: string }
  /** Any other type than "MULTIPLE_CHOICE" has one answer. */
  itemType?: string
  options?: QuestionnaireOption[]
}

export type QuestionnaireWidget = { id: string | number; items: QuestionnaireItem[] }

/** Where there is a `widget`, the customer is thanked with it. */
export type QuestionnaireSubmitResult = { widget?: { widgetData?: { media?: { url?: string }[] } } }

/**
 * `response` is a list even for a question that takes one answer.
 */
export type Answer = { itemId: QuestionnaireItem['id']; response: { value: string }[] }

const ask = (request: Omit<ServiceRequest, 'service'>) => fetchAccepted({ service: 'Duskward', ...request })

/** The questions in their order, or nothing where there are none. */
export async function fetchQuestionnaire(): Promise<QuestionnaireWidget | undefined> {
  const query = objectToQueryString({
    customer_key: getPlatformValues().getCutomerKey(),
    type: 'USER_MEAT_PREFERENCE',
  })
  const { widgetData } = await ask({ path: `/v2/homepage/bottom-sheet?${query}` })
  // Undefined, unlike an error, tells `useQuestionnaire` that the request went through and there
  // is nothing to ask.
  if (!saysAnything(widgetData?.items)) return undefined
  const inOrder = (one: QuestionnaireItem, other: QuestionnaireItem) => one.displayOrder - other.displayOrder
  // `sort` works in place, hence the copy. Orders 3, 1, 2 come out as 1, 2, 3, and the hook relies
  // on this, since it finds the current question by position.
  return { ...widgetData, items: [...widgetData.items].sort(inOrder) }
}

/**
 * Encoding keeps the id within one path segment: 'a/b' becomes 'a%2Fb'.
 */
export const submitQuestionnaire = ({
  id,
  answers,
}: Pick<QuestionnaireWidget, 'id'> & { answers: Answer[] }): Promise<QuestionnaireSubmitResult> =>
  ask({
    method: 'POST',
    path: `/v2/questionnaire/${encodeURIComponent(id)}/submit-response`,
    body: {
      status: 'DONE',
      customerKey: getPlatformValues().getCutomerKey(),
      data: answers,
    },
  })
