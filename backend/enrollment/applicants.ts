import { randomUUID } from 'node:crypto'
import { formatResponse } from '@zelto/utils/keyCase'
import { isRecord } from '@zelto/utils/values'
import type { RoviviHistoryAnswer, RoviviHistoryTask } from '@zelto/wire/enrollment'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { enrollmentOf } from './enrollmentOf'
import { activateCareTeam, workOn } from './enrollmentTeam'
import { sendSnakeCase } from './sendSnakeCase'

/** The portal knows the rows of a list by ids of its own. */
const withIds = (answer: unknown) =>
  Array.isArray(answer) ? answer.map(row => (isRecord(row) ? { id: randomUUID(), ...row } : row)) : answer

/** How far the enrollment of applicants is. */
export const applicants: Subject = {
  start: (app, { callerOf, pace }) => {
    app.get('/api/v1/all-enrollment-statuses', async (request, reply) => {
      const person = callerOf(request)
      return sendSnakeCase(reply, { ...enrollmentOf(person), opsTasks: workOn(person, pace) })
    })

    app.patch('/api/v1/applicant_tasks/rovivi_history', async (request, reply) => {
      const enrollment = enrollmentOf(callerOf(request))
      const task = formatResponse<RoviviHistoryTask>(request.body)
      if (task.isComplete && enrollment.tasks?.roviviHistory?.isComplete)
        throw new Refusal(400, 'A health history can be submitted only once.')
      const sent = Object.entries(task)
      const answers = Object.fromEntries(sent.map(([key, answer]) => [key, withIds(answer)]))
      const roviviHistory = { ...enrollment.tasks?.roviviHistory, ...answers }
      enrollment.tasks = { ...enrollment.tasks, roviviHistory }
      return sendSnakeCase(reply, { labsRequirement: 'UNDETERMINED' } satisfies RoviviHistoryAnswer)
    })

    app.post('/api/v1/activate-care-team', async request => {
      activateCareTeam(callerOf(request))
      return {}
    })
  },
}
