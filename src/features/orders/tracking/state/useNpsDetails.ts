import { countsAsOn, RemoteConfig, useRemoteConfig } from '@/core/config/RemoteConfig'
import { usePageQuery } from '@/core/requests/usePageQuery'
import { fetchNpsDetails, submitNpsDetails } from '../data/trackingServices'

export const INGRESS = 'order_tracking'

const { rn_feature_nps: feature, rn_nps_api_call_page_list: pageList } = RemoteConfig.keys

function isSurveyOn(valueOf: (key: string) => unknown) {
  const pages = valueOf(pageList)
  const isListed = (typeof pages === 'string' || Array.isArray(pages)) && pages.includes(INGRESS)
  return isListed && countsAsOn(feature, valueOf(feature))
}

/** The survey that the customer may be asked. Asked for by itself while that is wanted, and whenever told to. */
export function useNpsDetails(isWanted: boolean) {
  const isOn = useRemoteConfig([feature, pageList], isSurveyOn)
  const { data, refetch } = usePageQuery({
    queryKey: ['survey', INGRESS],
    queryFn: async () => ({ record: await fetchNpsDetails(INGRESS).catch(() => undefined) }),
    enabled: isOn && isWanted,
  })
  const survey = data?.record
  const refetchNpsDetails = () => void refetch()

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
