import { useRef, useState } from 'react'
import type { OtpResult } from './useOtp'

export const CODE_LENGTH = 5
const RESEND_SECONDS = 30

export type Wait = { seconds: number; until: number }
const waitFor = (seconds: number): Wait => ({ seconds, until: Date.now() + seconds * 1000 })

type Service = { verifyOtp: (code: string) => Promise<OtpResult>; resendOtp: () => Promise<OtpResult> }

/** What the customer has entered, what came of it, and when another code may be asked for. */
export function useCodeEntry({ verifyOtp, resendOtp }: Service) {
  const [code, setCode] = useState('')
  const [result, setResult] = useState<OtpResult>({ type: 'nuetral' })
  const [isLoading, setIsLoading] = useState(false)
  const [isLimitReached, setIsLimitReached] = useState(false)
  const [resendWait, setResendWait] = useState(() => waitFor(RESEND_SECONDS))
  const entered = useRef('')
  const phase = useRef<'entering' | 'verifying' | 'accepted'>('entering')
  const isResending = useRef(false)

  /** Takes what is typed and what a message brings. Anything but digits is refused. */
  function submitOtp(text: string) {
    if (!/^\d*$/.test(text) || text.length > CODE_LENGTH || phase.current === 'accepted') return
    entered.current = text
    setCode(text)
    setResult({ type: 'nuetral' })
    if (text.length === CODE_LENGTH && phase.current === 'entering') void submit()
  }

  /** One verification at a time: a code that has replaced the one under way has its turn after it. */
  async function submit() {
    phase.current = 'verifying'
    setIsLoading(true)
    let tried: string
    let answer: OtpResult
    do {
      tried = entered.current
      answer = await verifyOtp(tried)
    } while (answer.type === 'danger' && tried !== entered.current && entered.current.length === CODE_LENGTH)
    phase.current = answer.type === 'safe' ? 'accepted' : 'entering'
    setIsLoading(false)
    if (answer.type === 'safe' || tried === entered.current) setResult(answer)
  }

  async function resend() {
    if (isResending.current) return
    isResending.current = true
    const answer = await resendOtp()
    isResending.current = false
    const { type, waitingTime } = answer
    setResendWait(waitFor(waitingTime ?? RESEND_SECONDS))
    setIsLimitReached(waitingTime !== undefined)
    if (type === 'safe') submitOtp('')
    // Having to wait says nothing against the code that stands there.
    if (type === 'danger' && phase.current !== 'accepted')
      setResult(waitingTime ? { type: 'nuetral' } : answer)
  }

  return { code, result, isLoading, isLimitReached, resendWait, submitOtp, resend }
}
