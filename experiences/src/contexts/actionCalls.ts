import { captureException } from '@zelto/platform/crashReporter'
import { gql, type GraphQLClient } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { type ActionIdsData } from '@zelto/wire/contentActions'
import { completePatientAction } from '../actions/markAction'
import { retrieveActionIdsByEnv, retrieveSeriesIdsByEnv } from './enrollmentActions'

const GET_ALL_ACTIONS = gql`
  query GetAllActions($zeltoId: String!, $slug: String, $actionContentId: String) {
    actions(
      zeltoId: $zeltoId
      slug: $slug
      actionContentId: $actionContentId
      filterHasSeries: true
      isActive: true
    ) {
      oneTimeActions {
        patientActionId
      }
    }
  }
`

const ASSIGN_ACTION_MUTATION = gql`
  mutation AssignAction($zeltoId: String!, $actionContentId: String!) {
    assignAction(zeltoId: $zeltoId, actionContentId: $actionContentId) {
      patientActionId
    }
  }
`

const ASSIGN_SERIES_MUTATION = gql`
  mutation AssignSeries($zeltoId: String!, $seriesContentIds: [String]!) {
    assignSeries(zeltoId: $zeltoId, seriesContentIds: $seriesContentIds) {
      series {
        zeltoId
        statusCode
        statusReason
        seriesContentId
      }
    }
  }
`

/** Names an action by its slug, or by the id that its content has in the back end's environment. */
interface ActionFilter {
  actionSlug?: string
  actionContentId?: string
}

/** What the flows of the enrollment tell the back end of a person's actions, and ask it. */
export interface ActionCalls {
  /**
   * Completes the open action that the filter names, or all open ones if the filter is empty. Resolves once that is asked for,
   * and never rejects. `onChange` is called when it is done.
   */
  retrieveAndCompleteActions: (zeltoId: string, filter: ActionFilter) => Promise<void>
  /** Whether an action is still open, by its slug. Rejects if nobody knows. */
  hasAction: (zeltoId: string, slug: string) => Promise<boolean>
  /** Assigns actions by their slugs. Rejects if one of them fails that the person doesn't have already. */
  assignActions: (zeltoId: string, slugs: string[]) => Promise<void>
  /** Assigns series by their slugs. Rejects if that fails. */
  assignSeries: (zeltoId: string, slugs: string[]) => Promise<void>
}

export interface ActionsHost {
  /** The back end's environment, such as "PRODUCTION". */
  env?: string
  /** Called whenever the back end has completed or assigned something. That may be after the flow has been closed. */
  onChange?: () => void
  /** Whether the session is over in which the flow was opened. Nothing is sent then: it could be for the next person. */
  hasEnded?: () => boolean
}

/** The ids of a person's open actions. A slug or a content id narrows them down. */
const findOpenActions = async (client: GraphQLClient, zeltoId: string, filter: ActionFilter) => {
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

/** Slugs that the environment doesn't know are left out. */
const idsOf = (slugs: string[], idsBySlug: Record<string, string> = {}) =>
  slugs.flatMap(slug => idsBySlug[slug] ?? [])

export const createActionCalls = (
  client: GraphQLClient,
  { env, onChange, hasEnded = () => false }: ActionsHost,
): ActionCalls => {
  const assignAction = async (zeltoId: string, actionContentId: string) => {
    try {
      await client.mutate({ mutation: ASSIGN_ACTION_MUTATION, variables: { zeltoId, actionContentId } })
    } catch (refusal) {
      if (hasEnded()) throw refusal
      // The back end may have refused it because the person has it already.
      const openActions = await findOpenActions(client, zeltoId, { actionContentId }).catch(noop)
      if (!openActions?.length) throw refusal
    }
    onChange?.()
  }

  return {
    retrieveAndCompleteActions: async (zeltoId, filter) => {
      const { actionSlug, actionContentId } = filter
      // An action without an id in this environment must not count as an empty filter, which stands for all actions.
      const isUnknown = Object.keys(filter).length > 0 && !actionSlug && !actionContentId
      if (isUnknown || hasEnded()) return
      try {
        const ids = await findOpenActions(client, zeltoId, filter)
        if (hasEnded()) return
        for (const id of ids)
          completePatientAction(client, zeltoId, id, 'UTC').then(onChange).catch(captureException)
      } catch (error) {
        captureException(error)
      }
    },
    hasAction: async (zeltoId, slug) => {
      const [actionContentId] = idsOf([slug], retrieveActionIdsByEnv(env))
      if (!actionContentId || hasEnded()) return false
      return (await findOpenActions(client, zeltoId, { actionContentId })).length > 0
    },
    assignActions: async (zeltoId, slugs) => {
      if (hasEnded()) return
      const contentIds = idsOf(slugs, retrieveActionIdsByEnv(env))
      await Promise.all(contentIds.map(id => assignAction(zeltoId, id)))
    },
    assignSeries: async (zeltoId, slugs) => {
      if (hasEnded()) return
      const seriesContentIds = idsOf(slugs, retrieveSeriesIdsByEnv(env))
      await client.mutate({ mutation: ASSIGN_SERIES_MUTATION, variables: { zeltoId, seriesContentIds } })
      onChange?.()
    },
  }
}
