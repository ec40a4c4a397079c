import { type CheckProps, type NewerProps } from './CheckProps'
import { type Check, type Entry } from './checkState'
import { type Discrepancies } from './getDiscrepancies'
import { logged } from './logged'
import { cardImages, consent } from './requests'
import { type useInsurers } from './useInsurers'
import { useSaveCoverage } from './useSaveCoverage'
import { useSaveUser } from './useSaveUser'

/**
 * What the check saves. Each function rejects if it couldn't store its own. What was entered is merged with what is stored by
 * then, since staff may have changed the person or the insurance.
 */
export const useSaves = (
  props: CheckProps & NewerProps,
  check: Check,
  insurers: ReturnType<typeof useInsurers>,
) => {
  const { client, epLocation } = props
  const { saveUser, correctUser } = useSaveUser(props, check)
  const { saveCoverage, correctCoverage } = useSaveCoverage(props, check, insurers)
  return {
    saveUser,
    saveCoverage,

    saveConsent: async ({ aobAccepted }: Entry) => {
      if (!aobAccepted) return
      const call = client.patch('/applicant_tasks/rovivi_history', consent(epLocation))
      await logged(call, 'error patching the consent')
    },

    /** Takes over what the insurer has on file. */
    saveCorrections: async (discrepancies: Discrepancies) => {
      await correctUser(discrepancies)
      await correctCoverage(discrepancies)
    },

    saveImages: (front: File, back?: File): Promise<unknown> =>
      client.post('/document_reference', cardImages(front, back, check.state.coverage)),
  }
}
