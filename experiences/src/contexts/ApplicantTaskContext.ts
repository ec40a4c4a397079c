import { useMemo } from 'react'
import { createSharedValue } from './createSharedValue'
import { useRequestContext } from './RequestContext'

export const ApplicantTaskDefaults = {
  /**
   * Sends answers of the health history to the enrollment portal. Gives its reply as it was sent, which `formatResponse` turns
   * into a `RoviviHistoryAnswer`, and nothing once the session has ended.
   */
  updateRoviviHistory: async (_answers: object): Promise<object | undefined> => undefined,
}

export const useProvideApplicantTasks = () => {
  const { epPatch } = useRequestContext()
  return useMemo(
    (): typeof ApplicantTaskDefaults => ({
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
