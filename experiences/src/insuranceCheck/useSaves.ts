import { noop } from '@zelto/utils/noop'
import { type CheckOptions } from './CheckProps'
import { type Entry } from './checkState'
import { type Discrepancies } from './getDiscrepancies'
import { logged } from './logged'
import { cardImages, consentBody } from './requests'
import { type CoverageSaveOptions, useSaveCoverage } from './useSaveCoverage'
import { useSaveUser } from './useSaveUser'

/** The functions with which the check saves something at the enrollment portal. Each of them rejects if that fails. */
export const useSaves = (props: CheckOptions, options: CoverageSaveOptions) => {
  const { client, place, hasNoSponsor } = props
  const { saveUser, correctUser } = useSaveUser(props, options)
  const { saveCoverage, correctCoverage } = useSaveCoverage(props, options)

  /** The consent that the insurance may pay the programme is stored with the health history ("Rovivi history"). */
  const saveConsent = () =>
    logged(client.patch('/applicant_tasks/rovivi_history', consentBody(place)), 'error patching the consent')

  return {
    /** Saves a submitted form. If a part fails, the parts before it stay saved, and the next submit sends all again. */
    saveEntry: async (entry: Entry) => {
      await saveUser(entry)
      await saveCoverage(entry)

      const { aobAccepted: hasConsented } = entry
      if (!hasConsented) return
      // Only people without a sponsor have to consent. For others, a failure doesn't matter.
      await (hasNoSponsor ? saveConsent() : saveConsent().catch(noop))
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
