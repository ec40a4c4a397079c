import { isSameDay } from '@zelto/utils/days'
import type { PatientActionAnswer, PatientActionsAnswer } from '@zelto/wire/patientActions'

/**
 * The parameters of a request for actions: `after` and `before` are the ends of a time range, `isActive` limits the response to
 * actions that are active in it, and `shouldInclude…` add parts that the response has only on request.
 */
export type ActionQuery = Partial<Record<string, string>>

const timeRangeOf = ({ after, before }: ActionQuery) => ({
  after: Date.parse(after ?? ''),
  before: Date.parse(before ?? ''),
})

/** Returns an action with the parts that were requested. Completions are limited to the time range. */
export const selectParts = (action: PatientActionAnswer, query: ActionQuery): PatientActionAnswer => {
  const { after, before } = timeRangeOf(query)
  const isWithinRange = (time: number) => time >= after && time <= before
  return {
    ...action,
    completions:
      query.shouldIncludeCompletions === 'true'
        ? action.completions?.filter(({ completed_on_utc }) => isWithinRange(Date.parse(completed_on_utc)))
        : undefined,
    custom_details: query.shouldIncludeCustomDetails === 'true' ? action.custom_details : undefined,
    linked_resource: query.shouldIncludeLinkedResources === 'true' ? action.linked_resource : undefined,
  }
}

const isActiveWithin = (
  { start_date_utc, created_on_utc, end_date_utc }: PatientActionAnswer,
  query: ActionQuery,
) => {
  const { after, before } = timeRangeOf(query)
  const start = Date.parse(start_date_utc ?? created_on_utc)
  const end = end_date_utc ? Date.parse(end_date_utc) : Infinity
  // No action has a planned end here. One that ends today was ended by the patient, and has to disappear at once, although the app
  // shows actions until the end of their last day.
  const wasEndedToday = isSameDay(end, Date.now())
  return start <= before && end >= after && !wasEndedToday
}

/** Returns the actions that a request asks for. */
export const selectActions = (actions: PatientActionAnswer[], query: ActionQuery): PatientActionsAnswer => ({
  patient_actions: actions
    .filter(action => query.isActive !== 'true' || isActiveWithin(action, query))
    .map(action => selectParts(action, query)),
})
