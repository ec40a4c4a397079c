import {
  getContentId,
  INSURANCE_ACTION,
  ROVIVI_INFO_ACTION,
} from '@zelto/experiences/contexts/enrollmentActions'
import { formatResponse, snakeCase } from '@zelto/utils/keyCase'
import { copyWithKeys } from '@zelto/utils/values'
import type { RoviviHistoryAnswer, RoviviHistoryTask, ScheduledIntakeCalls } from '@zelto/wire/enrollment'
import { assignAction } from '../journey/assignedActions'
import { personData } from '../personData'
import type { Subject } from '../server/Subject'
import { enrollmentOf } from './enrollmentOf'
import { sendSnakeCase } from './sendSnakeCase'

/** The first steps of everybody who can be treated. */
const FIRST_ACTIONS = [INSURANCE_ACTION, ROVIVI_INFO_ACTION]

const careTeamOf = personData(() => ({ isActive: false }))

/** How far the enrollment of applicants is. */
export const applicants: Subject = {
  start: (app, { callerOf }) => {
    app.get('/api/v1/all-enrollment-statuses', async (request, reply) =>
      sendSnakeCase(reply, enrollmentOf(callerOf(request))),
    )

    app.patch('/api/v1/applicant_tasks/rovivi_history', async request => {
      const enrollment = enrollmentOf(callerOf(request))
      const roviviHistory = {
        ...enrollment.tasks?.roviviHistory,
        ...formatResponse<RoviviHistoryTask>(request.body),
      }
      enrollment.tasks = { ...enrollment.tasks, roviviHistory }
      const answer: RoviviHistoryAnswer = { labsRequirement: 'UNDETERMINED' }
      return { ...(copyWithKeys(roviviHistory, snakeCase) as object), ...answer }
    })

    app.post('/api/v1/activate-care-team', async request => {
      const person = callerOf(request)
      enrollmentOf(person)
      const careTeam = careTeamOf(person)
      if (!careTeam.isActive)
        for (const slug of FIRST_ACTIONS) assignAction(person, getContentId('LOCALHOST', slug)!)
      careTeam.isActive = true
      return {}
    })

    app.get('/api/v1/scheduled_intake_calls', async (request): Promise<ScheduledIntakeCalls> => {
      enrollmentOf(callerOf(request))
      return { collection: [] }
    })
  },
}
