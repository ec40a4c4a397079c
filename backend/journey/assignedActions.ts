import { randomUUID } from 'node:crypto'
import type { AssignedAction, AssignedSeries } from '@zelto/wire/contentActions'
import { enrollmentActions, enrollmentSeries } from '../enrollment/enrollmentContent'
import { type Say, sayLater } from '../language'
import { type Person, timeAt } from '../people'
import { personData } from '../personData'
import { Refusal } from '../server/refusal'
import { type ActionContent, type CourseContent, makeJourney, type StageContent } from './content'

/** A step that a person was given, or will be given in its turn. */
interface Assigned extends AssignedAction {
  /** Whether completing it brings a new habit. */
  bringsHabit?: boolean
}

interface State {
  journey: StageContent[]
  series: (AssignedSeries & { oneTimeActions: Assigned[] })[]
  single: Assigned[]
  /** When the steps of the enrollment were done, by their slugs. */
  doneAt: Partial<Record<string, number>>
}

const assign = (
  { id, title, contentType, minutes, what, when, link, label }: ActionContent,
  own?: Partial<Assigned>,
): Assigned => ({
  patientActionId: randomUUID(),
  actionContentId: id,
  type: 'checkmark',
  title,
  contentType,
  minutesToComplete: minutes,
  whatDetails: what,
  whenDetails: when,
  ctaLink: link,
  ctaLabel: label,
  createdOnUtc: timeAt(3, 9).toISOString(),
  ...own,
})

/** A course of which the first steps are done. The steps after the current one aren't assigned yet. */
const assignCourse = ({ id, title, actions }: CourseContent, done = 0) => ({
  patientSeriesId: randomUUID(),
  seriesContentId: id,
  title,
  oneTimeActions: actions.map((action, index) =>
    assign(action, {
      ...(index > done && { patientActionId: null }),
      ...(index < done && { endDateUtc: timeAt(1, 18).toISOString() }),
    }),
  ),
})

const coursesOf = (journey: StageContent[]) => journey.flatMap(({ courses }) => courses)

/** The accounts that have begun their journey: the stage and the course of it that they are at, and the steps done there. */
const PLACES: Partial<Record<string, { stage: number; course: number; done?: number }>> = {
  'reversal@example.com': { stage: 5, course: -1, done: 1 },
  'spanish@example.com': { stage: 3, course: 1 },
  'diabetes@example.com': { stage: 0, course: 0 },
  'nonclinical@example.com': { stage: 0, course: 0, done: 1 },
  'new@example.com': { stage: 0, course: 0 },
}

const weekendAndQuestions = (say: Say): Assigned[] => [
  assign(
    {
      id: 'plan-your-weekend',
      title: say('Plan your meals for the weekend', 'Planee sus comidas del fin de semana'),
      contentType: 'article',
      minutes: 4,
      what: say(
        'A short guide to restaurants, parties and long drives.',
        'Una guía breve para restaurantes, fiestas y viajes largos.',
      ),
      when: say('Before Friday', 'Antes del viernes'),
      link: '/discover/content/plan-your-weekend',
      label: say('Read', 'Leer'),
    },
    { createdOnUtc: timeAt(2, 9).toISOString() },
  ),
  assign(
    {
      id: 'daily-reflection',
      title: say('How have you been doing?', '¿Cómo se ha sentido?'),
      contentType: 'quiz',
      minutes: 3,
      what: say(
        'Six short questions about the last two weeks.',
        'Seis preguntas breves sobre las últimas dos semanas.',
      ),
      link: 'daily-reflection',
      label: say('Begin', 'Comenzar'),
    },
    { type: 'questionnaire', createdOnUtc: timeAt(1, 9).toISOString() },
  ),
]

const orderStarterKit = (say: Say) =>
  assign(
    {
      id: 'order-your-starter-kit',
      title: say('Order your starter kit', 'Pida su kit de inicio'),
      contentType: 'task',
      minutes: 3,
      what: say(
        'We send you your meter, strips and a scale. Tell us where to.',
        'Le enviaremos su medidor, tiras y una báscula. Díganos a dónde.',
      ),
      link: '/request-starter-kit',
      label: say('Order', 'Pedir'),
    },
    { type: 'questionnaire', createdOnUtc: timeAt(0, 0).toISOString() },
  )

/** The steps that belong to no course. */
const SINGLE_STEPS: Partial<Record<string, (say: Say) => Assigned[]>> = {
  'reversal@example.com': weekendAndQuestions,
}

const makeState = (person: Person): State => {
  const journey = makeJourney(sayLater)
  const place = PLACES[person.sampleEmail]
  const single = SINGLE_STEPS[person.sampleEmail]?.(sayLater) ?? []
  if (!place) return { journey, series: [], single, doneAt: {} }
  const course = journey[place.stage]!.courses.at(place.course)!
  const series = [assignCourse(course, place.done)]
  if (person.sampleEmail === 'diabetes@example.com') series[0]!.oneTimeActions[1]!.bringsHabit = true
  if (person.sampleEmail === 'new@example.com') {
    // Before it can be unpacked.
    const steps = series[0]!.oneTimeActions
    steps[0]!.patientActionId = null
    steps.unshift(orderStarterKit(sayLater))
  }
  return { journey, series, single, doneAt: {} }
}

const stateOf = personData(makeState)

export const journeyOf = (person: Person) => stateOf(person).journey
export const assignedSeriesOf = (person: Person) => stateOf(person).series
export const singleActionsOf = (person: Person) => stateOf(person).single
/** Undefined until the step of the enrollment with this slug is done. */
export const doneAt = (person: Person, slug: string) => stateOf(person).doneAt[slug]

const assignNextCourse = (state: State, finished: string) => {
  const courses = coursesOf(state.journey)
  const place = courses.findIndex(({ id }) => id === finished)
  // Those of the enrollment stand outside the journey.
  if (place < 0) return
  const next = courses[place + 1]
  // Without any series the whole journey would count as complete, as it should after the last one.
  if (next) state.series.push(assignCourse(next))
}

/** Gives a person an action of the enrollment, unless they have it. */
export const assignAction = (person: Person, contentId: string) => {
  const { single } = stateOf(person)
  const held = single.find(({ actionContentId }) => actionContentId === contentId)
  if (held) return held
  const content = enrollmentActions(sayLater).find(({ id }) => id === contentId)
  if (!content) throw new Refusal(404, 'There is no such action.')
  const action = assign(content, {
    slug: content.slug,
    disableManualCompletion: !content.isCheckedOff,
    createdOnUtc: new Date().toISOString(),
  })
  single.push(action)
  return action
}

/** Gives a person a series of the enrollment, unless they have it. Tells whether there is one. */
export const assignSeries = (person: Person, contentId: string) => {
  const { series } = stateOf(person)
  const content = enrollmentSeries(sayLater).find(({ id }) => id === contentId)
  if (content && !series.some(({ seriesContentId }) => seriesContentId === contentId))
    series.push(assignCourse(content))
  return !!content
}

export interface Completed {
  bringsHabit: boolean
  /** The next step of the series. */
  nextId?: string
}

/** Completes what was assigned under this id. Undefined if it is nothing of the kind. */
export const completeAction = (person: Person, patientActionId: string): Completed | undefined => {
  const state = stateOf(person)
  const isIt = (action: Assigned) => action.patientActionId === patientActionId
  const single = state.single.find(isIt)
  if (single) {
    state.single = state.single.filter(action => action !== single)
    if (single.slug) state.doneAt[single.slug] = Date.now()
    return { bringsHabit: false }
  }
  const series = state.series.find(({ oneTimeActions }) => oneTimeActions.some(isIt))
  if (!series) return undefined
  const index = series.oneTimeActions.findIndex(isIt)
  const action = series.oneTimeActions[index]!
  if (action.endDateUtc) throw new Refusal(409, 'This step is complete already.')
  action.endDateUtc = new Date().toISOString()
  const next = series.oneTimeActions[index + 1]
  if (next) next.patientActionId = randomUUID()
  else {
    state.series = state.series.filter(each => each !== series)
    assignNextCourse(state, series.seriesContentId)
  }
  return { bringsHabit: !!action.bringsHabit, nextId: next?.patientActionId ?? undefined }
}

/** Completes the step of the enrollment with this slug, if the person has it. */
export const completeActionNamed = (person: Person, slug: string) => {
  const id = singleActionsOf(person).find(action => action.slug === slug)?.patientActionId
  if (id) completeAction(person, id)
}

/** Gives a new patient the first course of the journey, in place of all that belongs to the enrollment. */
export const startJourney = (person: Person) => {
  const state = stateOf(person)
  state.single = state.single.filter(({ slug }) => !slug)
  state.series = [assignCourse(coursesOf(state.journey)[0]!)]
}
