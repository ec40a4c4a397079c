import { gql, type GraphQLClient } from '@zelto/utils/graphql'
import { type MarkActionData } from '@zelto/wire/contentActions'
import { getAllActions } from './getAllActions'
import { actionsOf, type SingleAction } from './SingleAction'

const MARK_ACTION = gql`
  mutation markAction(
    $zeltoId: String!
    $entityType: String!
    $entityValue: String!
    $patientActionId: String!
    $userTimezone: String!
    $completedOnUtc: String!
  ) {
    markAction(
      zeltoId: $zeltoId
      entityType: $entityType
      entityValue: $entityValue
      patientActionId: $patientActionId
      userTimezone: $userTimezone
      completedOnUtc: $completedOnUtc
    ) {
      hasNewHabitualAction
      patientActionId
    }
  }
`

export interface MarkActionResult {
  /** Whether the patient has a new healthy habit. */
  refreshHH: boolean
  justMarkedId: string
  /** What the back end calls the next step of the series. */
  nextBackendId?: string
}

const failure = (reason: string, cause?: unknown) => new Error(`Error marking action : ${reason}`, { cause })

export const markAsComplete = async (
  client: GraphQLClient,
  zeltoId: string,
  patientActionId: string,
  userTimezone: string,
) => {
  const { data, error } = await client.mutate<MarkActionData>({
    mutation: MARK_ACTION,
    variables: {
      zeltoId,
      entityType: 'checkmark',
      entityValue: 'true',
      patientActionId,
      userTimezone,
      completedOnUtc: new Date().toUTCString(),
    },
    errorPolicy: 'all',
    // So that a browser sends it even if the page is closed at that moment.
    context: { fetchOptions: { keepalive: true } },
  })
  if (error) throw failure('the request has failed', error)
  return data?.markAction
}

/** Tells the back end that an action is complete. A questionnaire is completed by its answers, so nothing is sent for it. */
export const markAction = async (
  zeltoId: string,
  action: SingleAction | undefined,
  client: GraphQLClient,
  timeZone: string,
): Promise<MarkActionResult> => {
  if (!action) throw failure('no action provided')
  let { backendId } = action
  if (!backendId) {
    const all = (await getAllActions(zeltoId, client)).flatMap(actionsOf)
    backendId = all.find(({ id }) => id === action.id)?.backendId
  }
  if (!backendId) throw failure('no action backend id')
  if (action.type === 'questionnaire') return { refreshHH: false, justMarkedId: action.id }
  const marked = await markAsComplete(client, zeltoId, backendId, timeZone)
  return {
    refreshHH: !!marked?.hasNewHabitualAction,
    justMarkedId: action.id,
    nextBackendId: marked?.patientActionId ?? undefined,
  }
}
