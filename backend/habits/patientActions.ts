import type {
  PatientActionAnswer,
  PatientActionCompletionAnswer,
  PatientActionRequest,
} from '@zelto/wire/patientActions'
import { completeAction } from '../journey/assignedActions'
import { sayInBoth } from '../language'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import { readingsOf, timeOf, valueOf } from '../readings/storedReadings'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { type ActionQuery, selectActions, selectParts } from './actionQuery'
import { countsFor, makeBiomarkerActions } from './biomarkerActions'
import { makeSampleHabits, toCompletion, toPatientAction } from './sampleActions'
import { storeCompletion, withNewId } from './storeCompletion'

const habitsOf = perPerson(person =>
  makeSampleHabits(sayInBoth, person).map(sample => toPatientAction(person, sample)),
)

/** The actions that ask the patient to measure something, without their completions. */
const biomarkerActionsOf = perPerson(person =>
  makeBiomarkerActions(sayInBoth, person).map(sample => toPatientAction(person, sample)),
)

/** Adds the readings that complete an action. */
const withReadings = (person: Person, action: PatientActionAnswer): PatientActionAnswer => ({
  ...action,
  completions: readingsOf(person)
    .filter(reading => countsFor(action.type, reading))
    .map(reading =>
      toCompletion(person, {
        id: String(reading.id),
        type: action.type,
        value: valueOf(reading),
        time: new Date(timeOf(reading)),
      }),
    ),
})

/** Assigns the habit that a patient gets for completing an action of the treatment journey. */
export const addHabit = (person: Person) => {
  const title = sayInBoth('Measure before breakfast', 'Mida antes del desayuno')
  habitsOf(person).push(toPatientAction(person, { name: 'measure', title, startedDaysAgo: 0 }))
}

const requireHabit = (person: Person, id: string) => {
  const habit = habitsOf(person).find(({ patient_action_id }) => patient_action_id === id)
  if (!habit) throw new HttpError(404, 'There is no such action.')
  return habit
}

const requireTime = (text: unknown) => {
  if (typeof text !== 'string' || Number.isNaN(Date.parse(text)))
    throw new HttpError(400, 'A time is missing.')
  return text
}

interface Route {
  Params: { id: string }
  Querystring: ActionQuery
}

/** A patient's habits, and the actions that ask them to measure something. */
export const patientActions: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.get<Route>('/api/v2/actions', async request =>
      selectActions(habitsOf(requirePerson(request)), request.query),
    )
    app.get<Route>('/api/v2/actions/biomarkers', async request => {
      const person = requirePerson(request)
      const actions = biomarkerActionsOf(person).map(action => withReadings(person, action))
      return selectActions(actions, request.query)
    })
    app.get<Route>('/api/v2/actions/:id/details', async request =>
      selectParts(requireHabit(requirePerson(request), request.params.id), request.query),
    )

    app.patch<Route & { Body: PatientActionCompletionAnswer }>(
      '/api/v1/patients/actions/:id/completions',
      async (request): Promise<PatientActionCompletionAnswer> => {
        const person = requirePerson(request)
        requireTime(request.body?.completed_on_utc)
        // The app also completes actions of the treatment journey here, such as the order of the starter kit. They aren't repeated,
        // so their completions aren't stored.
        if (completeAction(person, request.params.id)) return withNewId(request.body)
        return storeCompletion(requireHabit(person, request.params.id).completions!, request.body)
      },
    )

    // The app sends the whole action, but only its end can be changed.
    app.put<{ Body: PatientActionRequest }>('/api/v1/actions', async (request, reply) => {
      const habit = requireHabit(requirePerson(request), request.body?.patient_action_id)
      habit.end_date_utc = requireTime(request.body.end_date_utc)
      return reply.code(204).send()
    })
  },
}
