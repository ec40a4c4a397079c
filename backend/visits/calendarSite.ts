import { SCHEDULE_HP_ACTION } from '@zelto/experiences/contexts/enrollmentActions'
import { completeActionBySlug } from '../journey/assignedActions'
import { languageOf, sayIn } from '../language'
import { requirePersonById } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { bookingPage } from './bookingPage'
import { bookVisit, cancelVisit, visitOf } from './visitOf'

const PAGE = '/sites/:host/ZeltoCalEvent'

/**
 * The programme's own calendar website, where applicants book or cancel a video visit. `zgid` is the person's Zelto ID. The page can't
 * tell the app about a booking, so the booking itself completes the action that asks for it.
 */
export const calendarSite: Feature = {
  addRoutes: (app, { people }) => {
    app.get<{ Querystring: { zgid?: string } }>(PAGE, async ({ query: { zgid = '' }, url }, reply) => {
      const person = requirePersonById(people, zgid)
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
          submitTo: url,
          sentFields: { zgid },
          canCancel: true,
        }),
      )
    })

    app.post(PAGE, async ({ body, url }) => {
      const { zgid, time = '', cancel } = (body ?? {}) as { zgid?: string; time?: string; cancel?: boolean }
      const person = requirePersonById(people, zgid)
      // The action stays completed after a cancellation: the app itself then offers to book another visit.
      if (cancel) cancelVisit(person)
      else if (Number.isNaN(Date.parse(time))) throw new HttpError(422, 'A visit needs a time.')
      else {
        bookVisit(person, new Date(time))
        completeActionBySlug(person, SCHEDULE_HP_ACTION)
      }
      return { next: url }
    })
  },
}
