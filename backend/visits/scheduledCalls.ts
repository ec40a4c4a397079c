import { requireEnrollment } from '../enrollment/requireEnrollment'
import { sendSnakeCase } from '../enrollment/sendSnakeCase'
import { languageOf } from '../language'
import type { Person } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { confirmCall, listCalls, listInvitees } from './callAnswers'
import { visitOf } from './visitOf'

const PATH = '/api/v1/scheduled_intake_calls'

/** A person's visit, unless it was canceled. Refuses the request if the person hasn't applied. */
const findBookedVisit = (person: Person) => {
  requireEnrollment(person)
  const visit = visitOf(person)
  return visit?.isCanceled ? undefined : visit
}

/** The applicants' visits, as the portal knows them from the scheduling service. Nobody has an intake call ("ic") here. */
export const scheduledCalls: Feature = {
  addRoutes: (app, context) => {
    const { requirePerson } = context
    const requireVisit = (person: Person, id: string | undefined) => {
      const visit = findBookedVisit(person)
      if (!visit || visit.id !== id) throw new HttpError(404, 'There is no such call.')
      return visit
    }

    app.get<{ Querystring: { event_type?: string } }>(PATH, async (request, reply) => {
      const visit = findBookedVisit(requirePerson(request))
      return sendSnakeCase(reply, listCalls(request.query.event_type !== 'ic' && visit))
    })

    app.get<{ Params: { id: string }; Querystring: { is_in_spanish?: string } }>(
      `${PATH}/:id/invitees`,
      async (request, reply) => {
        const visit = requireVisit(requirePerson(request), request.params.id)
        const isInSpanish = request.query.is_in_spanish === 'true'
        return sendSnakeCase(reply, listInvitees(visit, isInSpanish, context.outsideUrl))
      },
    )

    app.get<{ Querystring: { event_id?: string } }>(
      '/api/v1/forms/intake-call-confirmation',
      async (request, reply) => {
        const person = requirePerson(request)
        const { startsAt } = requireVisit(person, request.query.event_id)
        return sendSnakeCase(reply, confirmCall(languageOf(person), startsAt))
      },
    )
  },
}
