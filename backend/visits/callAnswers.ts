import type { DynamicFormSchema } from '@zelto/wire/dynamicForm'
import type { ScheduledCallList } from '@zelto/wire/enrollment'
import type { Language } from '../language'
import { writeDay, writeHour } from './writeTime'

// The enrollment portal's responses about a video visit. The gallery uses them, too.

/** The scheduling service refers to visits by addresses. The app only reads the ids at their end. */
const SERVICE_URL = 'https://api.calendly.example/scheduled_events/'

const listOf = (...uris: string[]): ScheduledCallList => ({
  pagination: { count: uris.length },
  collection: uris.map(uri => ({ uri })),
})

/** The list of a person's visits, which contains one or none. */
export const listCalls = (visit: { id: string } | undefined | false) =>
  visit ? listOf(SERVICE_URL + visit.id) : listOf()

/** The list of the people invited to a visit, with a link that adds the visit to a calendar. */
export const listInvitees = (
  { id, startsAt }: { id: string; startsAt: Date },
  isInSpanish: boolean,
  outsideUrl: string,
): ScheduledCallList => {
  const text = isInSpanish ? 'Visita con Zelto' : 'Visit with Zelto'
  const event = new URLSearchParams({ text, dates: startsAt.toISOString() })
  return {
    ...listOf(`${SERVICE_URL}${id}/invitees/${id}`),
    googleCalendarSchedulingLink: `${outsideUrl}/sites/calendar.example/event?${event}`,
  }
}

/** A form without questions that confirms the time of the visit. */
export const confirmCall = (language: Language, startsAt: Date): DynamicFormSchema => ({
  heading: 'providerVideoVisit',
  pages: [
    {
      heading: 'hpVisitScheduled',
      description: ['providerCallConfirmationMainDescription'],
      hideBackButton: true,
      nextButtonLabel: 'intakeCallConfirmationAddToGoogleCalendarButtonLabel',
      sections: [
        {
          questions: [
            {
              key: 'time',
              type: 'dateTimeConfirmation',
              label: null,
              date: writeDay(language, startsAt),
              time: writeHour(language, startsAt),
            },
          ],
        },
      ],
    },
  ],
})
