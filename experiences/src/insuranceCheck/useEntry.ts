import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { useEffect, useEffectEvent } from 'react'
import { poll } from '../insurance/poll'
import { type CheckProps } from './CheckProps'
import {
  afterFailure,
  afterResponses,
  afterSave,
  afterSubmit,
  afterTimeout,
  type ChangeState,
  type CheckState,
  type Entry,
} from './checkState'
import { loadResponses } from './loaders'
import { type useSaves } from './useSaves'

const INTERVAL_MS = 6000
const TIMEOUT_MS = 30_000

/** Saves what was entered, and asks the insurer about it. */
export const useEntry = (
  { client, ...rules }: CheckProps,
  { asked }: CheckState,
  change: ChangeState,
  { saveUser, saveCoverage, saveConsent }: ReturnType<typeof useSaves>,
  setNotice: (notice: MessageDescriptor | undefined) => void,
) => {
  const ask = useEffectEvent(() => loadResponses(client))
  const judge = useEffectEvent((responses: Awaited<ReturnType<typeof loadResponses>>) =>
    change(before => afterResponses(before, responses, rules)),
  )
  useEffect(() => {
    if (!asked) return undefined
    return poll({
      ask: () => ask(),
      onResponse: responses => judge(responses),
      onTimeout: () => change(afterTimeout),
      intervalMs: INTERVAL_MS,
      timeoutMs: TIMEOUT_MS,
    })
  }, [asked, change])

  /** Gives whether all was stored. If not, the form is on show again, and says so. */
  return async (entry: Entry) => {
    setNotice(undefined)
    change(before => afterSubmit(before, entry, rules))
    try {
      await saveUser(entry)
      await saveCoverage(entry)
      const consenting = saveConsent(entry)
      // Only people who come by themselves have to consent. For others the insurer can be asked without it.
      await (rules.isDTP ? consenting : consenting.catch(noop))
    } catch {
      change(afterFailure)
      setNotice(messages.apiError)
      return false
    }
    change(afterSave)
    return true
  }
}
