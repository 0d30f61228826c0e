import { useState } from 'react'
import { countsAsOn, RemoteConfig, useRemoteConfig } from '@/core/config/RemoteConfig'
import { useLatest } from '@/core/requests/useLatest'
import { fetchNpsDetails, submitNpsDetails } from '../data/trackingServices'

export const INGRESS = 'order_tracking'

const { rn_feature_nps: feature, rn_nps_api_call_page_list: pageList } = RemoteConfig.keys

function isSurveyOn(valueOf: (key: string) => unknown) {
  const pages = valueOf(pageList)
  const isListed = (typeof pages === 'string' || Array.isArray(pages)) && pages.includes(INGRESS)
  return isListed && countsAsOn(feature, valueOf(feature))
}

const whenOpened = {}

/** The survey that the customer may be asked. Asked for by itself while that is wanted, and whenever told to. */
export function useNpsDetails(isWanted: boolean) {
  const isOn = useRemoteConfig([feature, pageList], isSurveyOn)
  const [refetch, setRefetch] = useState<object>()
  const request = refetch ?? (isOn && isWanted ? whenOpened : undefined)
  const { result: survey } = useLatest(request, () => fetchNpsDetails(INGRESS).catch(() => undefined))
  const refetchNpsDetails = () => setRefetch({})

  return {
    survey,
    refetchNpsDetails,

    /** Tells the service that the customer would rather not say. */
    async closeNpsDetail() {
      const { surveyId, question } = survey?.surveyMetaInfo ?? {}
      await submitNpsDetails(surveyId, INGRESS, {
        actionMetaData: {
          questionId: question?.id,
          selectedOptions: { choices: [], freeText: 'NA' },
          type: 'multi-select',
        },
      })
      refetchNpsDetails()
    },
  }
}
