import { IN_BASIC_INFORMATION, ON_ITS_OWN, type Place } from '../places'

interface Options {
  /** Whether the applicant comes through an employer or a health plan. Others can take part without an insurance. */
  hasSponsor: boolean
  /** Whether an insurance of the applicant is already stored. */
  hasCoverage: boolean
  /** Where the website shows the check. */
  place?: Place
  /** Which of the two versions of the check the website shows (`useIsV1.ts`). */
  isV1: boolean
}

/** Whether the first form has a "Skip" button, with which applicants go on without entering their insurance. */
export const canSkipFirstForm = ({ hasSponsor, hasCoverage, place, isV1 }: Options) => {
  // In V2 the place doesn't matter: the website decides where "Skip" leads, also from a page of its own.
  if (!isV1) return !hasSponsor
  // On a page of its own, the form has no next step to which somebody could skip.
  if (place === ON_ITS_OWN) return false
  // People with a sponsor have to enter an insurance, but not yet at the beginning of their application.
  return !hasSponsor || hasCoverage || place === IN_BASIC_INFORMATION
}
