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
import { useVersion } from './versions'

/** All that the screens of the check show and do. */
export const useInsuranceCheck = (props: CheckProps & NewerProps) => {
  const { isDTP, epLocation, onContinue, onSkip, hardcodedUser } = props
  const { skipsAfterForm } = useVersion()
  const [state, change] = useState<CheckState>({ ...atStart, user: hardcodedUser })
  const check = { state, change }
  const insurers = useInsurers(props)
  const { hasFailed, tryAgain } = useRecords(props, check)
  const saves = useSaves(props, check, insurers)
  const saveEntry = useEntry(props, check, saves)
  const corrections = useCorrections(props, check, saves)
  const upload = useCardUpload(check, saves)

  const skipCheck = epLocation === IN_HEALTH_HISTORY ? onSkip : onContinue
  const goOnAfterForm = useLatest(skipsAfterForm ? skipCheck : onContinue)
  const isUnmounted = useIsUnmounted()
  /** Whether "Skip" was pressed while the entry was being saved. Then the website has been told already. */
  const hasSkipped = useRef(false)

  return {
    state,
    hasFailed,
    tryAgain: () => {
      tryAgain()
      insurers.reload()
    },
    insurers,
    /** Gives whether the entry was stored. People who come by themselves go on then, and don't wait for the insurer. */
    submit: async (entry: Entry) => {
      hasSkipped.current = false
      const isStored = await saveEntry(entry)
      if (isStored && isDTP && !hasSkipped.current && !isUnmounted()) goOnAfterForm.current?.()
      return isStored
    },
    editEntry: () => change(before => ({ ...before, stage: 'secondTry' })),
    corrections,
    upload,
    skip: () => {
      hasSkipped.current = true
      skipCheck?.()
    },
    closeNotice: () => change(before => ({ ...before, notice: undefined })),
  }
}
