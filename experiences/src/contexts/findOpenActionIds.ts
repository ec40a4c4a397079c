import { type GraphQLClient } from '@zelto/utils/graphql'
import { type ActionIdsData } from '@zelto/wire/contentActions'
import { GET_ALL_ACTIONS } from './actionQueries'

/** Names an action by its slug, or by the id that its content has in the back end's environment. `{}` stands for all open actions. */
export interface ActionFilter {
  actionSlug?: string
  actionContentId?: string
}

/**
 * Whether the filter names an action that this environment of the back end doesn't have: `{ actionContentId: undefined }`. The back
 * end would ignore the missing id, and find all open actions.
 */
export const namesMissingAction = (filter: ActionFilter) =>
  Object.keys(filter).length > 0 && !filter.actionSlug && !filter.actionContentId

/** Resolves to the ids with which the open actions are completed. Rejects if the request fails. */
export const findOpenActionIds = async (client: GraphQLClient, zeltoId: string, filter: ActionFilter) => {
  const { data } = await client.query<ActionIdsData>({
    query: GET_ALL_ACTIONS,
    variables: {
      zeltoId,
      slug: filter.actionSlug || undefined,
      actionContentId: filter.actionContentId || undefined,
    },
    fetchPolicy: 'no-cache',
  })
  return (data?.actions?.oneTimeActions ?? []).flatMap(({ patientActionId }) => patientActionId || [])
}
