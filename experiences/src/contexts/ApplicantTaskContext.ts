import { type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { useMemo } from 'react'
import { createSharedValue } from './createSharedValue'
import { useRequestContext } from './RequestContext'

export const ApplicantTaskDefaults = {
  /** An empty record. Nothing here uses it, but websites expect the field. The health history is in `EnrollmentContext`. */
  applicantTasks: {} as { roviviHistory?: RoviviHistoryTask },
  /**
   * Sends answers of the health history to the enrollment portal, and gives its reply. The keys of that are in snake_case:
   * `formatResponse` makes a `RoviviHistoryAnswer` of it. Gives nothing if the session has ended.
   */
  updateRoviviHistory: async (_answers: object): Promise<object | undefined> => undefined,
}

export const useProvideApplicantTasks = () => {
  const { epPatch } = useRequestContext()
  return useMemo(
    (): typeof ApplicantTaskDefaults => ({
      ...ApplicantTaskDefaults,
      updateRoviviHistory: answers => epPatch('/applicant_tasks/rovivi_history', answers),
    }),
    [epPatch],
  )
}

/** Lets the flows of the enrollment change an applicant's tasks. */
export const [ApplicantTaskContext, ApplicantTaskProvider, useApplicantTaskContext] = createSharedValue(
  ApplicantTaskDefaults,
  useProvideApplicantTasks,
)
