import { noop } from '@zelto/utils/noop'
import { type CheckProps } from './CheckProps'
import { type Entry } from './checkState'
import { type Discrepancies } from './getDiscrepancies'
import { logged } from './logged'
import { cardImages, consentBody } from './requests'
import { type CoverageSaveOptions, useSaveCoverage } from './useSaveCoverage'
import { useSaveUser } from './useSaveUser'

/** The functions with which the check saves something at the enrollment portal. Each of them rejects if that fails. */
export const useSaves = (props: CheckProps, options: CoverageSaveOptions) => {
  const { client, epLocation, isDTP } = props
  const { saveUser, correctUser } = useSaveUser(props, options)
  const { saveCoverage, correctCoverage } = useSaveCoverage(props, options)

  const saveConsent = () =>
    logged(
      client.patch('/applicant_tasks/rovivi_history', consentBody(epLocation)),
      'error patching the consent',
    )

  return {
    /** Saves a submitted form. If a part fails, the parts before it stay saved, and the next submit sends all again. */
    saveEntry: async (entry: Entry) => {
      await saveUser(entry)
      await saveCoverage(entry)
      if (!entry.aobAccepted) return
      // Only people without a sponsor have to consent that the insurance may pay. For others, a failure doesn't matter.
      await (isDTP ? saveConsent() : saveConsent().catch(noop))
    },

    /** Replaces the applicant's data by those of the insurer, where they differ. */
    saveCorrections: async (discrepancies: Discrepancies) => {
      await correctUser(discrepancies)
      await correctCoverage(discrepancies)
    },

    /** Uploads photos of the insurance card. */
    saveImages: (front: File, back?: File): Promise<unknown> =>
      logged(
        client.post('/document_reference', cardImages(front, back, options.state.coverage)),
        'error uploading the insurance card',
      ),
  }
}
