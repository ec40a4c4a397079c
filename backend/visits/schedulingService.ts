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
        // For example "visit-es", and after the booking "visit-es/invitees/" with the visit's id.
        const [page = '', id] = params['*'].split('/invitees/')
        const language = page.endsWith('-es') ? 'es' : 'en'
        const say = sayIn(language)
        const booked = id && people.map(visitOf).find(visit => visit?.id === id)
        return reply.type('text/html').send(
          booked
            ? bookingPage({
                language,
                title: say('You are scheduled', 'Su cita está programada'),
                bookedFor: booked.startsAt,
                submitTo: BOOKINGS,
              })
            : bookingPage({
                language,
                title: say('Choose a time for your video visit', 'Elija la hora de su visita por video'),
                texts: [name, email],
                submitTo: BOOKINGS,
                person: { page, email },
              }),
        )
      },
    )

    app.post(BOOKINGS, async request => {
      const { page, email, time = '' } = (request.body ?? {}) as Partial<Record<string, string>>
      const person = findPersonByEmail(people, email)
      if (!person || Number.isNaN(Date.parse(time))) throw new HttpError(422, 'Who comes, and when?')
      return { next: `${SITE}/${page}/invitees/${bookVisit(person, new Date(time)).id}` }
    })
  },
}
