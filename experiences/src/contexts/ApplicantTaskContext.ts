import { type RoviviHistoryTask } from '@zelto/wire/enrollment'
import { useMemo } from 'react'
import { createSharedValue } from './createSharedValue'
import { useRequestContext } from './RequestContext'

interface ApplicantTasks {
  applicantTasks: { roviviHistory?: RoviviHistoryTask }
  /** Sends answers of the health history. Gives what has come, for `formatResponse`; nothing once the session has ended. */
  updateRoviviHistory: (body: object) => Promise<object | undefined>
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
