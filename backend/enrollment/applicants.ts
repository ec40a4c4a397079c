import { formatResponse, snakeCase } from '@zelto/utils/keyCase'
import { copyWithKeys } from '@zelto/utils/values'
import type { RoviviHistoryAnswer, RoviviHistoryTask } from '@zelto/wire/enrollment'
import type { Subject } from '../server/Subject'
import { enrollmentOf } from './enrollmentOf'
import { activateCareTeam, workOn } from './enrollmentTeam'
import { sendSnakeCase } from './sendSnakeCase'

/** How far the enrollment of applicants is. */
export const applicants: Subject = {
  start: (app, { callerOf, pace }) => {
    app.get('/api/v1/all-enrollment-statuses', async (request, reply) => {
      const person = callerOf(request)
      return sendSnakeCase(reply, { ...enrollmentOf(person), opsTasks: workOn(person, pace) })
    })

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
      activateCareTeam(callerOf(request))
      return {}
    })
  },
}
