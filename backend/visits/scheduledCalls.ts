import { enrollmentOf } from '../enrollment/enrollmentOf'
import { sendSnakeCase } from '../enrollment/sendSnakeCase'
import { languageOf } from '../language'
import type { Person } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { confirmCall, listCalls, listInvitees } from './callAnswers'
import { visitOf } from './visitOf'

const PATH = '/api/v1/scheduled_intake_calls'

/** The visit that was booked, unless it has been given up. */
const bookedVisit = (person: Person) => {
  enrollmentOf(person)
  const visit = visitOf(person)
  return visit?.isCanceled ? undefined : visit
}

/** What the portal has learnt from the scheduling service. Here nobody has an intake call. */
export const scheduledCalls: Subject = {
  start: (app, context) => {
    const { callerOf } = context
    const findVisit = (person: Person, id: string | undefined) => {
      const visit = bookedVisit(person)
      if (!visit || visit.id !== id) throw new Refusal(404, 'There is no such call.')
      return visit
    }

    app.get<{ Querystring: { event_type?: string } }>(PATH, async (request, reply) => {
      const visit = bookedVisit(callerOf(request))
      return sendSnakeCase(reply, listCalls(request.query.event_type !== 'ic' && visit))
    })

    app.get<{ Params: { id: string }; Querystring: { is_in_spanish?: string } }>(
      `${PATH}/:id/invitees`,
      async (request, reply) => {
        const visit = findVisit(callerOf(request), request.params.id)
        const isInSpanish = request.query.is_in_spanish === 'true'
        return sendSnakeCase(reply, listInvitees(visit, isInSpanish, context.outsideUrl))
      },
    )

    app.get<{ Querystring: { event_id?: string } }>(
      '/api/v1/forms/intake-call-confirmation',
      async (request, reply) => {
        const person = callerOf(request)
        const { startsAt } = findVisit(person, request.query.event_id)
        return sendSnakeCase(reply, confirmCall(languageOf(person), startsAt))
      },
    )
  },
}
