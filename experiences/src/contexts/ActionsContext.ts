import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { captureException } from '@zelto/platform/crashReporter'
import { gql, type GraphQLClient } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { type ActionIdsData } from '@zelto/wire/contentActions'
import { useContext, useMemo } from 'react'
import { markAsComplete } from '../actions/markAction'
import { createSharedValue } from './createSharedValue'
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

interface ActionFilter {
  actionSlug?: string
  actionContentId?: string
}

interface Actions {
  actions?: object
  /** Completes a person's single actions: those that the filter names, or all if it names nothing. */
  retrieveAndCompleteActions: (zeltoId: string, filter: ActionFilter) => Promise<void>
  /** Whether a person's single action is still open, by its slug. Rejects if nobody knows. */
  hasAction: (zeltoId: string, slug: string) => Promise<boolean>
  /** Assigns actions by their slugs. Rejects if one of them fails that the person doesn't have already. */
  assignActions: (zeltoId: string, slugs: string[]) => Promise<void>
  /** Assigns series by their slugs. Rejects if that fails. */
  assignSeries: (zeltoId: string, slugs: string[]) => Promise<void>
}

export const ActionsDefaults: Actions = {
  retrieveAndCompleteActions: async () => {},
  hasAction: async () => false,
  assignActions: async () => {},
  assignSeries: async () => {},
}

const idsOf = (slugs: string[], ids: Record<string, string> = {}) => slugs.flatMap(slug => ids[slug] ?? [])

interface Host {
  env?: string
  /** Called whenever the back end has completed or assigned something. That may be after the flow has ended. */
  onChange?: () => void
  /** After that nothing is sent: it would go out for nobody, or for the next person. */
  hasEnded?: () => boolean
}

/** The ids of a person's single actions that are still open. */
const findActions = async (client: GraphQLClient, zeltoId: string, filter: ActionFilter) => {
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

const actionsBy = (client: GraphQLClient, { env, onChange, hasEnded = () => false }: Host): Actions => ({
  retrieveAndCompleteActions: async (zeltoId, filter) => {
    if (hasEnded()) return
    const { actionSlug, actionContentId } = filter
    // The name or the id that was asked for may be unknown. It must not stand for all actions then.
    if (Object.keys(filter).length && !actionSlug && !actionContentId) return
    try {
      const ids = await findActions(client, zeltoId, filter)
      if (hasEnded()) return
      for (const id of ids) markAsComplete(client, zeltoId, id, 'UTC').then(onChange).catch(captureException)
    } catch (error) {
      captureException(error)
    }
  },
  hasAction: async (zeltoId, slug) => {
    const [actionContentId] = idsOf([slug], retrieveActionIdsByEnv(env))
    if (hasEnded() || !actionContentId) return false
    return (await findActions(client, zeltoId, { actionContentId })).length > 0
  },
  assignActions: async (zeltoId, slugs) => {
    if (hasEnded()) return
    await Promise.all(
      idsOf(slugs, retrieveActionIdsByEnv(env)).map(async actionContentId => {
        try {
          await client.mutate({ mutation: ASSIGN_ACTION_MUTATION, variables: { zeltoId, actionContentId } })
        } catch (refusal) {
          if (hasEnded()) throw refusal
          // Perhaps it was refused because the person has it already.
          const held = await findActions(client, zeltoId, { actionContentId }).catch(noop)
          if (!held?.length) throw refusal
        }
        onChange?.()
      }),
    )
  },
  assignSeries: async (zeltoId, slugs) => {
    if (hasEnded()) return
    const seriesContentIds = idsOf(slugs, retrieveSeriesIdsByEnv(env))
    await client.mutate({ mutation: ASSIGN_SERIES_MUTATION, variables: { zeltoId, seriesContentIds } })
    onChange?.()
  },
})

/** The actions and series that the back end assigns to applicants, by the slugs of `enrollmentActions`. */
export const [ActionsContext, ActionsProvider, useActionsContext] = createSharedValue(
  ActionsDefaults,
  ({ env, onChange, hasEnded }: Host) => {
    const { gqlClient } = useContext(ZeltoContextComponents)
    return useMemo(
      () => ({
        actions: {},
        ...(gqlClient ? actionsBy(gqlClient, { env, onChange, hasEnded }) : ActionsDefaults),
      }),
      [gqlClient, env, onChange, hasEnded],
    )
  },
)
