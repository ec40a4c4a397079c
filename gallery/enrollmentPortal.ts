/*
 * Answers in place of the portal's server, after a short wait, from fixed data. `epGet` picks an
 * answer by path, while `makeActionsClient` imitates a GraphQL client with a list of steps that
 * shrinks as they are marked. The answers and the steps are built once, when the module loads,
 * with English as their language; what changes later is the `open` list of each client.
 */
import { type GraphQLClient } from '@zelto/utils/graphql'
import { LAB_ORDER_OPTION } from '@zelto/utils/labOrder'
import { wait } from '@zelto/utils/wait'
import { type AllActionsData, type AssignedAction } from '@zelto/wire/contentActions'
import { type ScheduledCallList } from '@zelto/wire/enrollment'
import { enrollmentActions } from '../backend/enrollment/enrollmentContent'
import { sayIn } from '../backend/language'
import { callConfirmation } from '../backend/visits/callConfirmation'

const ANSWER_MS = 300

const EVENT = 'https://api.calendly.example/scheduled_events/1'
const listOf = (uri: string): ScheduledCallList => ({ pagination: { count: 1 }, collection: [{ uri }] })

/**
 * Months count from zero, so 2 is March; the time is local.
 */
const confirmation = callConfirmation('en', new Date(2027, 2, 5, 10, 30))

/** What the portal tells of an insured applicant who has booked a call. */
const ANSWERS: Record<string, unknown> = {
  '/normalized-coverages': [{}],
  '/normalized_eligibility_responses': { outcome: 'eligible' },
  '/scheduled_intake_calls': listOf(EVENT),
  '/scheduled_intake_calls/1/invitees': {
    ...listOf(`${EVENT}/invitees/1`),
    googleCalendarSchedulingLink: 'https://calendar.example/event',
  },
  '/forms/intake-call-confirmation': confirmation,
  '/lab_options': { labOptions: [{ optionId: LAB_ORDER_OPTION }] },
}

/** The local back end has only visits. */
const intakeCall = { pages: [{ ...confirmation.pages[0], heading: 'intakeIsScheduled' }] }

export const epGet = async (path: string) => {
  await wait(ANSWER_MS)
  // The pattern needs the query, so it is tested before the path is cut at `?`; `event_type=cic`
  // doesn't match it. A path without an answer yields `undefined` and doesn't throw.
  return /^.forms.*event_type=ic/.test(path) ? intakeCall : ANSWERS[path.split('?')[0]!]
}

/**
 * The slug doubles as `patientActionId`, so a step is chosen and later marked by the same word.
 */
const assigned = enrollmentActions(sayIn('en')).map(
  ({ id, slug, title, contentType, minutes, what, link, label }): AssignedAction => ({
    patientActionId: slug,
    actionContentId: id,
    type: 'checkmark',
    slug,
    title,
    contentType,
    minutesToComplete: minutes,
    whatDetails: what,
    ctaLink: link,
    ctaLabel: label,
  }),
)

/** Has these steps of the enrollment on its list until they are done. */
export const makeActionsClient = (slugs: string[]) => {
  // Keeps the order of `assigned`, whatever that of `slugs`, and skips slugs that it doesn't know.
  let open = assigned.filter(({ slug }) => slugs.includes(slug!))
  const client = {
    cache: { reset: async () => {} },
    query: async (): Promise<{ data: AllActionsData }> => {
      await wait(ANSWER_MS)
      return { data: { seriesList: [], actions: { oneTimeActions: open } } }
    },
    mutate: async ({ variables }: { variables: { patientActionId: string } }) => {
      // Makes a new array, so the result of an earlier query keeps its steps. Marking a step twice
      // changes nothing more.
      open = open.filter(({ patientActionId }) => patientActionId !== variables.patientActionId)
      return { data: { markAction: { hasNewHabitualAction: false, patientActionId: null } } }
    },
  }
  return client as unknown as GraphQLClient
}
