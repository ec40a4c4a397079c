import { type MessageDescriptor } from '@zelto/translations/message'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useRef, useState } from 'react'
import { type CheckProps, type NewerProps } from './CheckProps'
import { atStart, type CheckState, type Entry } from './checkState'
import { IN_HEALTH_HISTORY } from './places'
import { useCardUpload } from './useCardUpload'
import { useCorrections } from './useCorrections'
import { useEntry } from './useEntry'
import { useInsurers } from './useInsurers'
import { useRecords } from './useRecords'
import { useSaves } from './useSaves'
import { type Version } from './versions'

/** All that the screens of the check show and do. */
export const useInsuranceCheck = (props: CheckProps & NewerProps, version: Version) => {
  const { isDTP, epLocation, onContinue, onSkip, hardcodedUser } = props
  const [state, change] = useState<CheckState>({ ...atStart, user: hardcodedUser })
  const [notice, setNotice] = useState<MessageDescriptor>()
  const insurers = useInsurers(props, version)
  const records = useRecords(props, version.followsClient, change)
  const saves = useSaves(props, state, change, insurers)
  const saveEntry = useEntry(props, state, change, saves, setNotice)

  const skipCheck = epLocation === IN_HEALTH_HISTORY ? onSkip : onContinue
  const goOn = useLatest(version.callAfterForm === 'onSkip' ? skipCheck : onContinue)
  const isUnmounted = useIsUnmounted()
  /** Whether the website was told to go on while the entry was being saved. Some leave the page as it is. */
  const hasSkipped = useRef(false)

  return {
    state,
    notice,
    closeNotice: () => setNotice(undefined),
    hasFailed: records.hasFailed,
    tryAgain: () => {
      records.tryAgain()
      insurers.reload()
    },
    insurers,
    /** Gives whether all was stored. Who comes by themselves goes on then, and doesn't wait for the insurer. */
    submit: async (entry: Entry) => {
      hasSkipped.current = false
      const isStored = await saveEntry(entry)
      if (isStored && isDTP && !hasSkipped.current && !isUnmounted()) goOn.current?.()
      return isStored
    },
    editEntry: () => change(before => ({ ...before, stage: 'secondTry' })),
    corrections: useCorrections(onContinue, state, change, saves, setNotice),
    upload: useCardUpload(
      saves.saveImages,
      () => change(before => ({ ...before, stage: 'unsettled' })),
      setNotice,
    ),
    skip: () => {
      hasSkipped.current = true
      skipCheck?.()
    },
  }
}
