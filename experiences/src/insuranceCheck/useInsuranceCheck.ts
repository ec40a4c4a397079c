import { useState } from 'react'
import { usePoll } from '../insurance/usePoll'
import { afterResponses } from './afterResponses'
import { type CheckOptions } from './CheckProps'
import { afterTimeout, type CheckState, initialState } from './checkState'
import { loadResponses } from './loaders'
import { useCardUpload } from './useCardUpload'
import { useCorrections } from './useCorrections'
import { useInsurers } from './useInsurers'
import { useIsV1 } from './useIsV1'
import { useSaves } from './useSaves'
import { useStoredRecords } from './useStoredRecords'
import { useSubmitAndSkip } from './useSubmitAndSkip'

/** The insurer is asked at once, and then every six seconds. */
const POLL_TIMES = { intervalMs: 6000, timeoutMs: 30_000 }

/** Holds the state of the insurance check. Returns all that its screens show, and what their buttons do. */
export const useInsuranceCheck = (props: CheckOptions) => {
  const { client, hardcodedUser } = props
  const [state, setState] = useState<CheckState>({ ...initialState, user: hardcodedUser })
  const store = { state, setState }

  // If the website passes another client, V2 loads everything again. V1 loads only once.
  const loadKey = useIsV1() ? undefined : client
  const insurers = useInsurers(props, loadKey)
  // Sets the applicant, the insurance and the first stage.
  const records = useStoredRecords(props, { ...store, loadKey })

  // These hooks change the state only after the press of a button.
  const { organizationOf } = insurers
  const { saveEntry, saveCorrections, saveImages } = useSaves(props, { ...store, organizationOf })
  const { submit, skip } = useSubmitAndSkip(props, { setState, saveEntry })
  const corrections = useCorrections(props, { ...store, saveCorrections })
  const upload = useCardUpload({ setState, saveImages })

  // After a save, the insurer's response sets the next stage.
  usePoll({
    subject: state.polledCoverage,
    ask: () => loadResponses(client),
    onResponse: responses => setState(before => afterResponses(before, responses, props)),
    onTimeout: () => setState(afterTimeout),
    ...POLL_TIMES,
  })

  return {
    state,
    insurers,
    hasLoadFailed: records.hasFailed,
    loadAgain: () => {
      records.tryAgain()
      insurers.reload()
    },
    submit,
    skip,
    corrections,
    upload,
    openSecondForm: () => setState(before => ({ ...before, stage: 'secondForm' })),
    closeNotice: () => setState(before => ({ ...before, notice: undefined })),
  }
}
