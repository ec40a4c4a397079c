import { noop } from '@zelto/utils/noop'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { useEffect, useEffectEvent } from 'react'
import { poll } from '../insurance/poll'
import { afterResponses } from './afterResponses'
import { type CheckProps } from './CheckProps'
import { afterFailure, afterSave, afterSubmit, afterTimeout, type Check, type Entry } from './checkState'
import { loadResponses } from './loaders'
import { type useSaves } from './useSaves'

/** The insurer is asked six times. */
const POLL = { intervalMs: 6000, timeoutMs: 30_000 }

/** Gives a function that saves what was entered. Then the insurer is asked about it. */
export const useEntry = (
  props: CheckProps,
  { state, change }: Check,
  { saveUser, saveCoverage, saveConsent }: ReturnType<typeof useSaves>,
) => {
  // `afterSave` sets it, and so begins the questions. The insurer's response or another save ends them.
  const { askedAbout } = state
  const ask = useEffectEvent(() => loadResponses(props.client))
  const judge = useEffectEvent((responses: EligibilityResponse[]) =>
    change(before => afterResponses(before, responses, props)),
  )
  useEffect(() => {
    if (!askedAbout) return undefined
    return poll({
      ask: () => ask(),
      onResponse: responses => judge(responses),
      onTimeout: () => change(afterTimeout),
      ...POLL,
    })
  }, [askedAbout, change])

  /** Gives whether the entry was stored. */
  return async (entry: Entry) => {
    change(before => afterSubmit(before, entry, props))
    try {
      await saveUser(entry)
      await saveCoverage(entry)
      const consenting = saveConsent(entry)
      // Only people who come by themselves have to consent. For others all goes on without it.
      await (props.isDTP ? consenting : consenting.catch(noop))
    } catch {
      change(afterFailure)
      return false
    }
    change(afterSave)
    return true
  }
}
