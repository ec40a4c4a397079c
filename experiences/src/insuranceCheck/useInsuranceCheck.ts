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
import { useIsOldVersion } from './useIsOldVersion'
import { useRecords } from './useRecords'
import { useSaves } from './useSaves'

/** All that the screens of the check show and do. */
export const useInsuranceCheck = (props: CheckProps & NewerProps) => {
  const { client, isDTP: hasNoSponsor, epLocation, onContinue, onSkip, hardcodedUser } = props
  const isOldVersion = useIsOldVersion()
  const [state, change] = useState<CheckState>({ ...atStart, user: hardcodedUser })
  const check = { state, change }
  // If the website gives another client, the new version loads all again with it.
  const loadKey = isOldVersion ? undefined : client
  const insurers = useInsurers(props, loadKey)
  const records = useRecords(props, check, loadKey)
  const saves = useSaves(props, check, insurers)
  const saveEntry = useEntry(props, check, saves)
  const corrections = useCorrections(props, check, saves)
  const upload = useCardUpload(check, saves)

  /** What "Skip" does. The health history has a way of its own for it. */
  const skip = epLocation === IN_HEALTH_HISTORY ? onSkip : onContinue
  // Who has no sponsor, such as an employer, leaves once the first form is saved, and doesn't wait for the insurer. In the old
  // version, that counts as "Skip".
  const latestLeave = useLatest(isOldVersion ? skip : onContinue)
  const isUnmounted = useIsUnmounted()
  const hasSkipped = useRef(false)

  return {
    state,
    hasFailed: records.hasFailed,
    tryAgain: () => {
      records.tryAgain()
      insurers.reload()
    },
    insurers,
    /** Gives whether the entry was stored. */
    submit: async (entry: Entry) => {
      hasSkipped.current = false
      const isStored = await saveEntry(entry)
      // Who has pressed "Skip" during the save has left already.
      const isStillHere = !hasSkipped.current && !isUnmounted()
      if (hasNoSponsor && isStored && isStillHere) latestLeave.current?.()
      return isStored
    },
    editEntry: () => change(before => ({ ...before, stage: 'secondTry' })),
    corrections,
    upload,
    skip: () => {
      hasSkipped.current = true
      skip?.()
    },
    closeNotice: () => change(before => ({ ...before, notice: undefined })),
  }
}
