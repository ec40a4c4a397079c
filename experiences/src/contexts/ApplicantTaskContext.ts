import { type RoviviHistoryAnswer, type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { useMemo } from 'react'
import { createSharedValue } from './createSharedValue'
import { useRequestContext } from './RequestContext'

interface ApplicantTasks {
  applicantTasks: { roviviHistory?: RoviviHistoryTask }
  /** Sends answers of the health history. Gives nothing once the session has ended. */
  updateRoviviHistory: (body: object) => Promise<RoviviHistoryAnswer | undefined>
}

export const ApplicantTaskDefaults: ApplicantTasks = {
  applicantTasks: {},
  updateRoviviHistory: async () => undefined,
}

export const useProvideApplicantTasks = () => {
  const { epPatch } = useRequestContext()
  return useMemo(
    (): ApplicantTasks => ({
      applicantTasks: {},
      updateRoviviHistory: body => epPatch('/applicant_tasks/rovivi_history', body),
    }),
    [epPatch],
  )
}

export const [ApplicantTaskContext, ApplicantTaskProvider, useApplicantTaskContext] = createSharedValue(
  ApplicantTaskDefaults,
  useProvideApplicantTasks,
)
