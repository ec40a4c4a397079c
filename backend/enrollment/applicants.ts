import { randomUUID } from 'node:crypto'
import { formatResponse } from '@zelto/utils/keyCase'
import { isRecord } from '@zelto/utils/values'
import type { RoviviHistoryAnswer, RoviviHistoryTask } from '@zelto/wire/enrollment'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { activateCareTeam, advanceEnrollment } from './enrollmentTeam'
import { opsTasksOf } from './opsTasksOf'
import { requireEnrollment } from './requireEnrollment'
import { sendSnakeCase } from './sendSnakeCase'

/** Adds ids to the new rows of a list, such as the medicines of the health history. Other answers stay as they are. */
const withIds = (answer: unknown) =>
  Array.isArray(answer) ? answer.map(row => (isRecord(row) ? { id: randomUUID(), ...row } : row)) : answer

/** The state of a person's application, and the health history that is a part of it. `pace` is that of the enrollment team. */
export const applicants: Feature = {
  addRoutes: (app, { requirePerson, pace }) => {
    app.get('/api/v1/all-enrollment-statuses', async (request, reply) => {
      const person = requirePerson(request)
      advanceEnrollment(person, pace)
      return sendSnakeCase(reply, { ...requireEnrollment(person), opsTasks: opsTasksOf(person, pace) })
    })

    app.patch('/api/v1/applicant_tasks/rovivi_history', async (request, reply) => {
      const enrollment = requireEnrollment(requirePerson(request))
      const task = formatResponse<RoviviHistoryTask>(request.body)
      if (task.isComplete && enrollment.tasks?.roviviHistory?.isComplete)
        throw new HttpError(400, 'A health history can be submitted only once.')
      const sent = Object.entries(task)
      const answers = Object.fromEntries(sent.map(([key, answer]) => [key, withIds(answer)]))
      const roviviHistory = { ...enrollment.tasks?.roviviHistory, ...answers }
      enrollment.tasks = { ...enrollment.tasks, roviviHistory }
      return sendSnakeCase(reply, { labsRequirement: 'UNDETERMINED' } satisfies RoviviHistoryAnswer)
    })

    app.post('/api/v1/activate-care-team', async request => {
      activateCareTeam(requirePerson(request))
      return {}
    })
  },
}
