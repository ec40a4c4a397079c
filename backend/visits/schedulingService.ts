/*
 * Serves the calendar pages of a video visit and books it. The page to choose a time posts to the
 * booking route, which stores the visit with bookVisit and answers with the address of the next
 * page. That address leads back to the first route, now with the visit's id, and so shows the
 * confirmation. Both routes rely on the one visit kept for each person, so a confirmation is found
 * only until that person books again.
 */
import { SCHEDULING_HOST } from '@zelto/experiences/scheduling/schedulingHost'
import { sayIn } from '../language'
import { findPersonByEmail } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { bookingPage } from './bookingPage'
import { bookVisit, visitOf } from './visitOf'

const SITE = `/sites/${SCHEDULING_HOST}`
const BOOKINGS = `${SITE}/bookings`

/** Simulates the external service where applicants book a video visit. It knows people only by their email address. */
export const schedulingService: Feature = {
  addRoutes: (app, { people }) => {
    app.get<{ Params: { '*': string }; Querystring: { name?: string; email?: string } }>(
      `${SITE}/*`,
      async ({ params, query: { name = '', email = '' } }, reply) => {
        // The path is a calendar, such as "visit-es". After the booking, "/invitees/" and the visit's id follow.
        const [calendar = '', visitId] = params['*'].split('/invitees/')
        // "visit-es" gives Spanish. Any other ending, or an empty path, gives English.
        const language = calendar.endsWith('-es') ? 'es' : 'en'
        const say = sayIn(language)
        // A canceled visit is still found. Without an id, or with one that a later booking has
        // replaced, the page to choose a time comes instead.
        const visit = visitId && people.map(visitOf).find(each => each?.id === visitId)
        const page = visit
          ? bookingPage({
              language,
              title: say('You are scheduled', 'Su cita está programada'),
              bookedFor: visit.startsAt,
              submitTo: BOOKINGS,
            })
          : bookingPage({
              language,
              title: say('Choose a time for your video visit', 'Elija la hora de su visita por video'),
              paragraphs: [name, email],
              submitTo: BOOKINGS,
              sentFields: { page: calendar, email },
            })
        return reply.type('text/html').send(page)
      },
    )

    app.post(BOOKINGS, async request => {
      const { page: calendar, email, time = '' } = (request.body ?? {}) as Partial<Record<string, string>>
      const person = findPersonByEmail(people, email)
      // An unreadable time has to be refused here, because new Date would turn it into an invalid
      // date without failing. A missing time is '' and is refused as well.
      if (!person || Number.isNaN(Date.parse(time))) throw new HttpError(422, 'Who comes, and when?')
      return { next: `${SITE}/${calendar}/invitees/${bookVisit(person, new Date(time)).id}` }
    })
  },
}
