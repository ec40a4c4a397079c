import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type CheckProps } from './CheckProps'
import { DEFAULT_INTERVAL, TIMEOUT } from './constants'
import { type CoverageValues, type EntryValues } from './entryValues'
import { pollEligibilityResponse } from './pollEligibilityResponse'
import { Stage } from './Stage'
import { type useRecords } from './useRecords'
import { type useSaves } from './useSaves'
import { type useStage } from './useStage'

type Entered = CoverageValues & Partial<EntryValues>

/** Sends what was entered, and waits for the insurer's answer to it. */
export const useEntry = (
  { client }: Pick<CheckProps, 'client'>,
  { setAnswers, loadAnswers }: ReturnType<typeof useRecords>,
  { stage, latestStage, setStage }: ReturnType<typeof useStage>,
  { saveUser, saveCoverage, saveConsent }: ReturnType<typeof useSaves>,
  setNotice: (notice: MessageDescriptor | undefined) => void,
) => {
  /** What was sent. The form shows it until the coverage has it, and opens with it again if that fails. */
  const [sent, setSent] = useState<Entered>()
  const [isStoring, setStoring] = useState(false)
  const polling = useRef<AbortController>(undefined)

  const startPoll = () => {
    const controller = new AbortController()
    const { signal } = controller
    polling.current = controller
    const receive = (answers: EligibilityResponse[]) => {
      if (!signal.aborted) setAnswers(answers)
    }
    void pollEligibilityResponse(
      client,
      loadAnswers,
      receive,
      latestStage,
      setStage,
      TIMEOUT,
      DEFAULT_INTERVAL,
      signal,
    )
  }

  /** The check begins with the wait if a coverage was stored that the insurer hasn't answered about. */
  const waitFromStart = useEffectEvent(() => {
    if (stage === Stage.POLLING && !sent) startPoll()
  })
  useEffect(() => waitFromStart(), [stage])

  const save = async (values: Entered) => {
    await saveUser(values)
    await saveCoverage(values)
  }
  const askInsurer = async (values: Entered) => {
    // The insurer can be asked without the consent, too.
    await saveConsent(values).catch(noop)
    startPoll()
  }

  /** Shows the wait at once, and the form again if something couldn't be stored. */
  const submitAndWait = async (values: Entered, wait: Stage) => {
    setNotice(undefined)
    // What is still to come is an answer to what was entered before.
    polling.current?.abort()
    setSent(values)
    setStage(wait)
    try {
      await save(values)
    } catch {
      if (latestStage.current === wait) setStage(stage)
      return setNotice(messages.apiError)
    }
    setSent(undefined)
    await askInsurer(values)
  }

  return {
    sent,
    /** While somebody waits for it who goes on then. */
    isStoring,
    submit: (values: CoverageValues) => submitAndWait(values, Stage.POLLING),
    submitAgain: (values: EntryValues) => submitAndWait(values, Stage.POLLING_TWO),
    /** For who goes on without the insurer's answer. Gives whether all is stored. If not, the form says so. */
    submitInPassing: async (values: CoverageValues) => {
      setNotice(undefined)
      polling.current?.abort()
      setSent(values)
      setStoring(true)
      try {
        await save(values)
        await saveConsent(values)
      } catch {
        setNotice(messages.apiError)
        return false
      } finally {
        setStoring(false)
      }
      startPoll()
      return true
    },
  }
}
