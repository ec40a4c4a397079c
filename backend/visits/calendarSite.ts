import { SCHEDULE_HP_ACTION } from '@zelto/experiences/contexts/enrollmentActions'
import { completeActionNamed } from '../journey/assignedActions'
import { languageOf, sayIn } from '../language'
import { personWith } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { bookingPage } from './bookingPage'
import { bookVisit, cancelVisit, visitOf } from './visitOf'

const PAGE = '/sites/:host/ZeltoCalEvent'

/** The programme's calendar, which knows people by their ids. The app doesn't hear what happens here. */
export const calendarSite: Subject = {
  start: (app, { people }) => {
    app.get<{ Querystring: { zgid?: string } }>(PAGE, async ({ query: { zgid = '' }, url }, reply) => {
      const person = personWith(people, zgid)
      const visit = visitOf(person)
      const language = languageOf(person)
      const say = sayIn(language)
      const bookedFor = visit?.isCanceled ? undefined : visit?.startsAt
      return reply.type('text/html').send(
        bookingPage({
          language,
          title: bookedFor
            ? say('Your video visit', 'Su visita por video')
            : say('Choose a time for your video visit', 'Elija la hora de su visita por video'),
          bookedFor,
          to: url,
          who: { zgid },
          canCancel: true,
        }),
      )
    })

    app.post(PAGE, async ({ body, url }) => {
      const { zgid, time = '', cancel } = (body ?? {}) as { zgid?: string; time?: string; cancel?: boolean }
      const person = personWith(people, zgid)
      if (cancel) cancelVisit(person)
      else if (Number.isNaN(Date.parse(time))) throw new Refusal(422, 'A visit needs a time.')
      else {
        bookVisit(person, new Date(time))
        completeActionNamed(person, SCHEDULE_HP_ACTION)
      }
      return { next: url }
    })
  },
}
