import { type RestClient } from '@zelto/components/context/clients'
import { type Coverage } from '@zelto/wire/insurance'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { loadCoverages } from './loaders'
import { isStored } from './readers'

/**
 * Loads the newest version of the applicant's insurance, which staff may have changed since the check has loaded
 * `shownCoverage`. Resolves with an empty record if the applicant has no insurance.
 */
export const loadStoredCoverage = async (client: RestClient, shownCoverage: Coverage): Promise<Coverage> => {
  const coverages = await loadCoverages(client)
  const sameRecord = coverages.find(({ id }) => id?.value === shownCoverage.id?.value)
  const stored = sameRecord ?? findCurrentCoverage(coverages)
  // The check has shown a stored insurance, so the list must be incomplete. A save would create a second record.
  if (!stored && isStored(shownCoverage)) throw new Error('The coverage is not in the list')
  return stored ?? {}
}
