/*
 * Imitates a GraphQL client for a list of enrollment steps. `query` waits and returns what is
 * still open, `mutate` takes one step off at once, and both share the `open` list that belongs to
 * one client, so two clients don't affect each other.
 */
import { type GraphQLClient } from '@zelto/utils/graphql'
import { wait } from '@zelto/utils/wait'
import { type AllActionsData, type AssignedAction } from '@zelto/wire/contentActions'
import { enrollmentActions } from '../backend/enrollment/enrollmentContent'
import { sayIn } from '../backend/language'

const ANSWER_MS = 300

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
  let open = assigned.filter(({ slug }) => slugs.includes(slug!))
  const client = {
    cache: { reset: async () => {} },
    query: async (): Promise<{ data: AllActionsData }> => {
      await wait(ANSWER_MS)
      return { data: { seriesList: [], actions: { oneTimeActions: open } } }
    },
    mutate: async ({ variables }: { variables: { patientActionId: string } }) => {
      open = open.filter(({ patientActionId }) => patientActionId !== variables.patientActionId)
      return { data: { markAction: { hasNewHabitualAction: false, patientActionId: null } } }
    },
  }
  // Just these three members exist at run time. The cast hides that from the type checker, so a
  // caller that uses another one fails only when it runs.
  return client as unknown as GraphQLClient
}
