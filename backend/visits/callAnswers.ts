import type { DynamicFormSchema } from '@zelto/wire/dynamicForm'
import type { ScheduledCallList } from '@zelto/wire/enrollment'
import type { Language } from '../language'
import { writeDay, writeHour } from './writeTime'

// What the portal tells of a visit. The gallery answers with it, too.

/** Only ids are read from these addresses. */
const SERVICE = 'https://api.calendly.example/scheduled_events/'

const listOf = (...uris: string[]): ScheduledCallList => ({
  pagination: { count: uris.length },
  collection: uris.map(uri => ({ uri })),
})

/** Without a visit the list is empty. */
export const listCalls = (visit: { id: string } | undefined | false) =>
  visit ? listOf(SERVICE + visit.id) : listOf()

export const listInvitees = (
  { id, startsAt }: { id: string; startsAt: Date },
  isInSpanish: boolean,
  outsideUrl: string,
): ScheduledCallList => {
  const text = isInSpanish ? 'Visita con Zelto' : 'Visit with Zelto'
  const event = new URLSearchParams({ text, dates: startsAt.toISOString() })
  return {
    ...listOf(`${SERVICE}${id}/invitees/${id}`),
    googleCalendarSchedulingLink: `${outsideUrl}/sites/calendar.example/event?${event}`,
  }
}

/** The form that tells when the visit is. */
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
