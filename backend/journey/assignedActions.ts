import { randomUUID } from 'node:crypto'
import { enrollmentActions, enrollmentSeries } from '../enrollment/enrollmentContent'
import { sayInBoth } from '../language'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import { HttpError } from '../server/HttpError'
import { makeJourney, type StageContent } from './content'
import { type PersonAction, type PersonSeries, toPersonAction, toPersonSeries } from './personActions'
import { createSampleSeries, createSampleSingleActions } from './sampleActions'

interface Assignments {
  /** All stages of the treatment journey. The person works through their series in order. */
  journey: StageContent[]
  /** The series that the person has at present. */
  series: PersonSeries[]
  /** The open actions that belong to no series, such as those of the enrollment. */
  singleActions: PersonAction[]
  /** When the person has completed the actions of the enrollment, by their slugs. */
  completionTimes: Partial<Record<string, number>>
}

const assignmentsOf = perPerson((person): Assignments => {
  const journey = makeJourney(sayInBoth)
  return {
    journey,
    series: createSampleSeries(person, journey),
    singleActions: createSampleSingleActions(person, sayInBoth),
    completionTimes: {},
  }
})

export const journeyOf = (person: Person) => assignmentsOf(person).journey
export const assignedSeriesOf = (person: Person) => assignmentsOf(person).series
export const singleActionsOf = (person: Person) => assignmentsOf(person).singleActions

/** When a person has completed the enrollment's action with this slug. Undefined if they haven't. */
export const completionTimeOf = (person: Person, slug: string) => assignmentsOf(person).completionTimes[slug]

/** Assigns an action of the enrollment, unless the person has it already. Returns the assigned action. */
export const assignAction = (person: Person, contentId: string) => {
  const { singleActions } = assignmentsOf(person)
  const assigned = singleActions.find(({ actionContentId }) => actionContentId === contentId)
  if (assigned) return assigned
  const content = enrollmentActions(sayInBoth).find(({ id }) => id === contentId)
  if (!content) throw new HttpError(404, 'There is no such action.')
  const action = toPersonAction(content, {
    slug: content.slug,
    disableManualCompletion: !content.isCheckedOff,
    createdOnUtc: new Date().toISOString(),
  })
  singleActions.push(action)
  return action
}

/** Assigns a series of the enrollment, unless the person has it already. Returns whether there is such a series. */
export const assignSeries = (person: Person, contentId: string) => {
  const { series } = assignmentsOf(person)
  const content = enrollmentSeries(sayInBoth).find(({ id }) => id === contentId)
  if (content && !series.some(({ seriesContentId }) => seriesContentId === contentId))
    series.push(toPersonSeries(content))
  return !!content
}

/** Assigns the series of the journey that follows a completed one. The series of the enrollment have no next one. */
const assignNextSeries = ({ journey, series }: Assignments, completedId: string) => {
  const allSeries = journey.flatMap(stage => stage.series)
  const index = allSeries.findIndex(({ id }) => id === completedId)
  const next = index < 0 ? undefined : allSeries[index + 1]
  // After the last series, the person has none. The app then shows the whole journey as complete.
  if (next) series.push(toPersonSeries(next))
}

export interface CompletedAction {
  /** Whether the person gets a new habit. */
  bringsHabit: boolean
  /** The id of the next action in the series. */
  nextId?: string
}

/** Completes an assigned action. Returns undefined if the person has no action with this id. */
export const completeAction = (person: Person, patientActionId: string): CompletedAction | undefined => {
  const assignments = assignmentsOf(person)
  const hasId = (action: PersonAction) => action.patientActionId === patientActionId

  const singleAction = assignments.singleActions.find(hasId)
  if (singleAction) {
    assignments.singleActions = assignments.singleActions.filter(action => action !== singleAction)
    if (singleAction.slug) assignments.completionTimes[singleAction.slug] = Date.now()
    return { bringsHabit: false }
  }

  const series = assignments.series.find(({ oneTimeActions }) => oneTimeActions.some(hasId))
  if (!series) return undefined
  const index = series.oneTimeActions.findIndex(hasId)
  const action = series.oneTimeActions[index]!
  if (action.endDateUtc) throw new HttpError(409, 'This step is complete already.')
  action.endDateUtc = new Date().toISOString()

  const next = series.oneTimeActions[index + 1]
  if (next) next.patientActionId = randomUUID()
  else {
    assignments.series = assignments.series.filter(each => each !== series)
    assignNextSeries(assignments, series.seriesContentId)
  }
  return { bringsHabit: !!action.bringsHabit, nextId: next?.patientActionId ?? undefined }
}

/** Completes the enrollment's action with this slug, if the person has it. */
export const completeActionBySlug = (person: Person, slug: string) => {
  const id = singleActionsOf(person).find(action => action.slug === slug)?.patientActionId
  if (id) completeAction(person, id)
}

/** Gives a new patient the first series of the journey, and removes all that belongs to the enrollment. */
export const startJourney = (person: Person) => {
  const assignments = assignmentsOf(person)
  // Only the actions of the enrollment have a slug.
  assignments.singleActions = assignments.singleActions.filter(({ slug }) => !slug)
  assignments.series = [toPersonSeries(assignments.journey[0]!.series[0]!)]
}
