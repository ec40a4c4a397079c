import { type MessageDescriptor } from '@zelto/translations/message'
import { useState } from 'react'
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
  const skip = () => (epLocation === HH_APPLICATION_LOCATION ? onSkip : onContinue)?.()
  return {
    notice,
    closeNotice: () => setNotice(undefined),
    records,
    stages,
    insurerOptions: useInsurers(props, records, version),
    entry,
    submitEntry: (values: CoverageValues) => {
      if (!isDTP) return entry.submit(values)
      const submission = entry.submitInPassing(values)
      if (version.skipsAfterEntry) skip()
      else onContinue?.()
      // Until it has ended, the form takes no other press.
      return submission
    },
    correction: useCorrection(onContinue, stages, saves, setNotice),
    upload: useCardUpload(saves.saveImages, stages.setStage, setNotice),
    skip,
  }
}
