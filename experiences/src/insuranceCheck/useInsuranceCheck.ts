import { type MessageDescriptor } from '@zelto/translations/message'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useRef, useState } from 'react'
import { type CheckProps, type NewerProps } from './CheckProps'
import { HH_APPLICATION_LOCATION } from './constants'
import { type CoverageValues } from './entryValues'
import { useCardUpload } from './useCardUpload'
import { useCorrection } from './useCorrection'
import { useEntry } from './useEntry'
import { useInsurers } from './useInsurers'
import { useRecords } from './useRecords'
import { useSaves } from './useSaves'
import { useStage } from './useStage'
import { type Version } from './versions'

/** All that the screens of the check show and do. */
export const useInsuranceCheck = (props: CheckProps & NewerProps, version: Version) => {
  const { isDTP, epLocation, onContinue, onSkip } = props
  const [notice, setNotice] = useState<MessageDescriptor>()
  const records = useRecords(props, version)
  const saves = useSaves(props, records, version)
  const stages = useStage(props, records)
  const entry = useEntry(props, records, stages, saves, setNotice)
  const passOver = epLocation === HH_APPLICATION_LOCATION ? onSkip : onContinue
  const latestGoOn = useLatest(version.skipsAfterEntry ? passOver : onContinue)
  const isUnmounted = useIsUnmounted()
  /** Whether the person has gone on while the entry was being stored. */
  const hasSkipped = useRef(false)
  const skip = () => {
    hasSkipped.current = true
    passOver?.()
  }
  return {
    notice,
    closeNotice: () => setNotice(undefined),
    records,
    stages,
    insurerOptions: useInsurers(props, records, version),
    entry,
    submitEntry: async (values: CoverageValues) => {
      if (!isDTP) return entry.submit(values)
      hasSkipped.current = false
      const isStored = await entry.submitInPassing(values)
      if (isStored && !hasSkipped.current && !isUnmounted()) latestGoOn.current?.()
      return isStored
    },
    correction: useCorrection(onContinue, stages, saves, setNotice),
    upload: useCardUpload(saves.saveImages, stages.setStage, setNotice),
    skip,
  }
}
