import { randomUUID } from 'node:crypto'
import { differenceInCalendarDays, startOfWeek, WEEK_STARTS_ON_MONDAY } from '@zelto/utils/days'
import type { PatientActionAnswer, PatientActionCompletionAnswer } from '@zelto/wire/patientActions'
import type { Say } from '../language'
import type { Person } from '../people'
import { timeDaysAgo } from '../sampleDates'
import { hasSampleData } from '../samplePeople'

/** The fields in which an action differs from a daily habit. Days are counted back from today. */
export interface ActionSample extends Partial<PatientActionAnswer> {
  name: string
  /** `{value}` stands for `variable_value`. */
  title: string
  startedDaysAgo: number
  endedDaysAgo?: number
  /** The days on which the patient has checked off the habit. */
  completedDaysAgo?: number[]
}

const daysSinceMonday = () =>
  differenceInCalendarDays(Date.now(), startOfWeek(Date.now(), WEEK_STARTS_ON_MONDAY))

/** A Wednesday five weeks before this week, so that the calendar of a habit begins in the middle of a week. */
const daysSinceFirstWednesday = () => daysSinceMonday() + 5 * 7 - 2

const makeHabits = (say: Say): ActionSample[] => [
  {
    name: 'walk',
    title: say('Walk for {value} minutes', 'Camine {value} minutos'),
    variable_value: '10',
    startedDaysAgo: daysSinceFirstWednesday(),
    completedDaysAgo: [0, 1, 2, 4, 7, 8, 9, 15, 21, 22, 28, 30, 31],
  },
  {
    name: 'water',
    title: say('Drink {value} glasses of water', 'Tome {value} vasos de agua'),
    variable_value: '8',
    startedDaysAgo: daysSinceFirstWednesday(),
    completedDaysAgo: [1, 3, 4, 5, 11, 12, 18, 25, 26, 32],
  },
  {
    name: 'vegetables',
    title: say('Have vegetables with your dinner', 'Coma verduras en la cena'),
    cadence: 'week',
    frequency: 5,
    startedDaysAgo: 20,
    completedDaysAgo: [1, 2, 5, 6, 8],
    custom_details: {
      primaryButton: {
        label: say('Read how', 'Leer cómo'),
        type: 'link',
        path: '/discover/content/vegetables-first',
      },
    },
  },
  {
    name: 'stretch',
    title: say('Stretch after you get up', 'Estírese al levantarse'),
    startedDaysAgo: daysSinceMonday(),
  },
  {
    name: 'diary',
    title: say('Write down what you eat', 'Anote lo que come'),
    startedDaysAgo: 50,
    endedDaysAgo: 12,
    completedDaysAgo: [13, 14, 16, 20],
  },
  {
    name: 'scale',
    title: say('Get to know your scale', 'Conozca su báscula'),
    is_recurring: false,
    cadence: null,
    frequency: null,
    startedDaysAgo: 3,
    custom_details: {
      body: [
        {
          heading: say('What to do', 'Qué hacer'),
          contents: [
            say('Put the scale on a hard floor.', 'Ponga la báscula sobre un piso duro.'),
            say('Weigh yourself before breakfast.', 'Pésese antes del desayuno.'),
          ],
        },
      ],
      primaryButton: { label: say('Add your weight', 'Registre su peso'), type: 'resource' },
    },
    linked_resource: { action_template_id: 'scale', id: 'weight-form', resource_uri: '/weight' },
  },
]

/** The habits with which an account starts. */
export const makeSampleHabits = (say: Say, person: Person) => {
  const habits = hasSampleData(person) ? makeHabits(say) : []
  // With this account, the screen "Today" can be tried out with a single habit.
  return person.sampleEmail === 'spanish@example.com' ? habits.filter(({ name }) => name === 'water') : habits
}

interface NewCompletion {
  id: string
  /** "checkmark" for a habit, or the type of the reading that completes an action. */
  type: string
  value: string
  time: Date
}

export const toCompletion = (
  { profile }: Person,
  { id, type, value, time }: NewCompletion,
): PatientActionCompletionAnswer => ({
  patient_action_completion_id: id,
  entity_type: type,
  entity_value: value,
  completed_on_utc: time.toUTCString(),
  user_timezone: profile?.timezone ?? 'UTC',
})

/** Converts a sample to an action of this person. */
export const toPatientAction = (
  person: Person,
  { name, startedDaysAgo, endedDaysAgo, completedDaysAgo = [], ...overrides }: ActionSample,
): PatientActionAnswer => {
  const startDate = timeDaysAgo(startedDaysAgo, 0).toUTCString()
  return {
    patient_action_id: `${name}-${person.userId}`,
    zelto_id: person.zeltoId,
    action_template_id: name,
    populated_title: overrides.title.replaceAll('{value}', overrides.variable_value ?? ''),
    type: 'checkmark',
    start_date_utc: startDate,
    end_date_utc: endedDaysAgo ? timeDaysAgo(endedDaysAgo, 12).toUTCString() : null,
    cadence: 'day',
    frequency: 1,
    is_recurring: true,
    created_on_utc: startDate,
    updated_on_utc: startDate,
    completions: completedDaysAgo.map(days =>
      toCompletion(person, {
        id: randomUUID(),
        type: 'checkmark',
        value: 'true',
        time: timeDaysAgo(days, 19),
      }),
    ),
    ...overrides,
  }
}
