import { type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { useMemo } from 'react'
import { createSharedValue } from './createSharedValue'
import { useRequestContext } from './RequestContext'

export const ApplicantTaskDefaults = {
  /** Always empty, and unused here. Websites expect the field. The health history itself is in `EnrollmentContext`. */
  applicantTasks: {} as { roviviHistory?: RoviviHistoryTask },
  /**
   * Sends answers of the health history to the enrollment portal. Resolves to the response, whose keys are in snake_case:
   * `formatResponse` turns it into a `RoviviHistoryAnswer`. Resolves to undefined if the session has ended.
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

/** Lets the flows of the enrollment save the health history, which the enrollment portal calls a task of the applicant. */
export const [ApplicantTaskContext, ApplicantTaskProvider, useApplicantTaskContext] = createSharedValue(
  ApplicantTaskDefaults,
  useProvideApplicantTasks,
)
