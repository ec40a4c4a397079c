import { randomUUID } from 'node:crypto'
import { differenceInCalendarDays, isSameDay, startOfWeek, WEEK_STARTS_ON_MONDAY } from '@zelto/utils/days'
import type {
  PatientActionAnswer,
  PatientActionCompletionAnswer,
  PatientActionRequest,
  PatientActionsAnswer,
} from '@zelto/wire/patientActions'
import { completeAction } from '../journey/assignedActions'
import { type Say, sayLater } from '../language'
import { type Person, sampleDays, timeAt } from '../people'
import { personData } from '../personData'
import { readingsOf, timeOf, valueOf } from '../readings/storedReadings'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { countsFor, makeBiomarkerActions } from './biomarkerActions'

/** What differs between the sample actions. Days are counted back from today. */
interface Sample extends Partial<PatientActionAnswer> {
  name: string
  title: string
  start: number
  end?: number
  /** The days on which a habit was checked off. */
  done?: number[]
}

/** How many days ago this week's Monday was. */
const sinceMonday = () => differenceInCalendarDays(Date.now(), startOfWeek(Date.now(), WEEK_STARTS_ON_MONDAY))

/** The same for the Wednesday of the fifth week before this one. */
const sinceFirstWednesday = () => sinceMonday() + 33

const makeHabits = (say: Say): Sample[] => [
  {
    name: 'walk',
    title: say('Walk for {value} minutes', 'Camine {value} minutos'),
    variable_value: '10',
    start: sinceFirstWednesday(),
    done: [0, 1, 2, 4, 7, 8, 9, 15, 21, 22, 28, 30, 31],
  },
  {
    name: 'water',
    title: say('Drink {value} glasses of water', 'Tome {value} vasos de agua'),
    variable_value: '8',
    start: sinceFirstWednesday(),
    done: [1, 3, 4, 5, 11, 12, 18, 25, 26, 32],
  },
  {
    name: 'vegetables',
    title: say('Have vegetables with your dinner', 'Coma verduras en la cena'),
    cadence: 'week',
    frequency: 5,
    start: 20,
    done: [1, 2, 5, 6, 8],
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
    start: sinceMonday(),
  },
  {
    name: 'diary',
    title: say('Write down what you eat', 'Anote lo que come'),
    start: 50,
    end: 12,
    done: [13, 14, 16, 20],
  },
  {
    name: 'scale',
    title: say('Get to know your scale', 'Conozca su báscula'),
    is_recurring: false,
    cadence: null,
    frequency: null,
    start: 3,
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

const habitsFor = (say: Say, person: Person) => {
  const habits = sampleDays(person) ? makeHabits(say) : []
  // This one shows Today with a single habit.
  return person.sampleEmail === 'spanish@example.com' ? habits.filter(({ name }) => name === 'water') : habits
}

const makeCompletion = (
  { profile }: Person,
  id: string,
  type: string,
  value: string,
  time: Date,
): PatientActionCompletionAnswer => ({
  patient_action_completion_id: id,
  entity_type: type,
  entity_value: value,
  completed_on_utc: time.toUTCString(),
  user_timezone: profile?.timezone ?? 'UTC',
})

const toAction = (person: Person, { name, start, end, done = [], ...own }: Sample): PatientActionAnswer => {
  const id = `${name}-${person.userId}`
  const startDate = timeAt(start, 0).toUTCString()
  return {
    patient_action_id: id,
    zelto_id: person.zeltoId,
    action_template_id: name,
    populated_title: own.title.replaceAll('{value}', own.variable_value ?? ''),
    type: 'checkmark',
    start_date_utc: startDate,
    end_date_utc: end ? timeAt(end, 12).toUTCString() : null,
    cadence: 'day',
    frequency: 1,
    is_recurring: true,
    created_on_utc: startDate,
    updated_on_utc: startDate,
    completions: done
      .map(day => timeAt(day, 19))
      .map(time => makeCompletion(person, randomUUID(), 'checkmark', 'true', time)),
    ...own,
  }
}

const actionsOf = (make: (say: Say, person: Person) => Sample[]) =>
  personData(person => make(sayLater, person).map(sample => toAction(person, sample)))

const withReadings = (person: Person, action: PatientActionAnswer): PatientActionAnswer => ({
  ...action,
  completions: readingsOf(person)
    .filter(reading => countsFor(action.type, reading))
    .map(reading =>
      makeCompletion(person, String(reading.id), action.type, valueOf(reading), new Date(timeOf(reading))),
    ),
})

/** What a load asks for, and the two times between which everything lies that it gets. */
type Query = Partial<Record<string, string>>

const windowOf = ({ after, before }: Query) => ({
  after: Date.parse(after ?? ''),
  before: Date.parse(before ?? ''),
})

const answer = (action: PatientActionAnswer, query: Query): PatientActionAnswer => {
  const { after, before } = windowOf(query)
  const isWithin = (time: number) => time >= after && time <= before
  const ifAsked = <Value>(asked: string | undefined, value: Value) => (asked === 'true' ? value : undefined)
  return {
    ...action,
    completions: ifAsked(
      query.shouldIncludeCompletions,
      action.completions?.filter(({ completed_on_utc }) => isWithin(Date.parse(completed_on_utc))),
    ),
    custom_details: ifAsked(query.shouldIncludeCustomDetails, action.custom_details),
    linked_resource: ifAsked(query.shouldIncludeLinkedResources, action.linked_resource),
  }
}

const isActive = ({ start_date_utc, created_on_utc, end_date_utc }: PatientActionAnswer, query: Query) => {
  const { after, before } = windowOf(query)
  const end = end_date_utc ? Date.parse(end_date_utc) : Infinity
  // The app shows an action until the end of its last day, but one that was just ended has to go.
  return Date.parse(start_date_utc ?? created_on_utc) <= before && end >= after && !isSameDay(end, Date.now())
}

const answerAll = (actions: PatientActionAnswer[], query: Query): PatientActionsAnswer => ({
  patient_actions: actions
    .filter(action => query.isActive !== 'true' || isActive(action, query))
    .map(action => answer(action, query)),
})

const habitsOf = actionsOf(habitsFor)
const biomarkerActionsOf = actionsOf(makeBiomarkerActions)

/** Assigns the habit that a step of a course brings with it. */
export const addHabit = (person: Person) => {
  const title = sayLater('Measure before breakfast', 'Mida antes del desayuno')
  habitsOf(person).push(toAction(person, { name: 'measure', title, start: 0 }))
}

const find = (actions: PatientActionAnswer[], id: string) => {
  const action = actions.find(({ patient_action_id }) => patient_action_id === id)
  if (!action) throw new Refusal(404, 'There is no such action.')
  return action
}

const checkTime = (text: unknown) => {
  if (typeof text !== 'string' || Number.isNaN(Date.parse(text))) throw new Refusal(400, 'A time is missing.')
  return text
}

/**
 * By the clock of the device that sends the new one. Each day has one completion: a device that hasn't heard of it yet
 * sends another without an id.
 */
const isOfSameDay = (stored: PatientActionCompletionAnswer, sent: PatientActionCompletionAnswer) => {
  const [day, other] = [stored, sent].map(({ completed_on_utc }) =>
    new Date(completed_on_utc).toLocaleDateString('en', { timeZone: sent.user_timezone }),
  )
  return day === other
}

interface Route {
  Params: { id: string }
  Querystring: Query
}

export const patientActions: Subject = {
  start: (app, { callerOf }) => {
    app.get<Route>('/api/v2/actions', async request => answerAll(habitsOf(callerOf(request)), request.query))
    app.get<Route>('/api/v2/actions/biomarkers', async request => {
      const person = callerOf(request)
      return answerAll(
        biomarkerActionsOf(person).map(action => withReadings(person, action)),
        request.query,
      )
    })
    app.get<Route>('/api/v2/actions/:id/details', async request =>
      answer(find(habitsOf(callerOf(request)), request.params.id), request.query),
    )

    app.patch<Route & { Body: PatientActionCompletionAnswer }>(
      '/api/v1/patients/actions/:id/completions',
      async (request): Promise<PatientActionCompletionAnswer> => {
        const person = callerOf(request)
        checkTime(request.body?.completed_on_utc)
        // A step that ends with its order, such as that of the starter kit.
        const isStep = completeAction(person, request.params.id)
        const completions = isStep ? [] : find(habitsOf(person), request.params.id).completions!
        const index = completions.findIndex(each => isOfSameDay(each, request.body))
        // A device that was on overnight may send the id of the day before.
        const patient_action_completion_id = completions[index]?.patient_action_completion_id ?? randomUUID()
        const completion = { ...request.body, patient_action_completion_id }
        completions.splice(index < 0 ? completions.length : index, 1, completion)
        return completion
      },
    )
    // Only the end of an action can be changed.
    app.put<{ Body: PatientActionRequest }>('/api/v1/actions', async (request, reply) => {
      const action = find(habitsOf(callerOf(request)), request.body?.patient_action_id)
      action.end_date_utc = checkTime(request.body.end_date_utc)
      return reply.code(204).send()
    })
  },
}
