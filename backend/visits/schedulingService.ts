import { SCHEDULING_HOST } from '@zelto/experiences/scheduling/schedulingHost'
import { sayIn } from '../language'
import { findPerson } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { bookingPage } from './bookingPage'
import { bookVisit, visitOf } from './visitOf'

const SITE = `/sites/${SCHEDULING_HOST}`
const BOOKINGS = `${SITE}/bookings`

/** The scheduling service, which knows people only by what the address says of them. */
export const schedulingService: Subject = {
  start: (app, { people }) => {
    app.get<{ Params: { '*': string }; Querystring: { name?: string; email?: string } }>(
      `${SITE}/*`,
      async ({ params, query: { name = '', email = '' } }, reply) => {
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
              })
            : bookingPage({
                language,
                title: say('Choose a time for your video visit', 'Elija la hora de su visita por video'),
                texts: [name, email],
                to: BOOKINGS,
                who: { page, email },
              }),
        )
      },
    )

    app.post(BOOKINGS, async request => {
      const { page, email, time = '' } = (request.body ?? {}) as Partial<Record<string, string>>
      const person = findPerson(people, email)
      if (!person || Number.isNaN(Date.parse(time))) throw new Refusal(422, 'Who comes, and when?')
      return { next: `${SITE}/${page}/invitees/${bookVisit(person, new Date(time)).id}` }
    })
  },
}
