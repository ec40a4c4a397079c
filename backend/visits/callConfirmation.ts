import type { DynamicFormSchema } from '@zelto/wire/dynamicForm'
import type { Language } from '../language'
import { writeDay, writeHour } from './writeTime'

/** A form that only tells when the visit is. */
export const callConfirmation = (language: Language, startsAt: Date): DynamicFormSchema => ({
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
