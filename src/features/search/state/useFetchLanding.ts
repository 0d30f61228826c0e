import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useOnAppear } from '@/core/screens/HostScreen'
import { fetchLandingPage, getLocalLandingPage, landingPath } from '../data/landing'

function begin() {
  const path = landingPath()
  return { path, kept: getLocalLandingPage(path) }
}

/** What the device has kept of the landing shows at once. Then what the service brings is for the next time. */
export function useFetchLanding() {
  const [{ path, kept }, setStart] = useState(begin)
  const { data, isLoading, isError, refetch } = useQuery({
    queryKey: ['searchLanding', path],
    queryFn: () => fetchLandingPage(path),
  })
  const widgets = kept ?? data
  useOnAppear(() => {
    if (!widgets && isError) void refetch()
  })

  return {
    widgets,
    isLoading: !widgets && isLoading,
    /** For another hub or another customer. */
    restart: () => setStart(begin),
  }
}
