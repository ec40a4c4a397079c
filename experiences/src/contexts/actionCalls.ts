import { captureException } from '@zelto/platform/crashReporter'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { completePatientAction } from '../actions/markAction'
import { ASSIGN_ACTION_MUTATION, ASSIGN_SERIES_MUTATION } from './actionQueries'
import { retrieveActionIdsByEnv, retrieveSeriesIdsByEnv } from './enrollmentActions'
import { type ActionFilter, findOpenActionIds, namesMissingAction } from './findOpenActionIds'

/**
 * The requests with which the flows of the enrollment read and change a person's actions, the cards on Today. Each action and
 * each series of actions has a name, its "slug". `assignActions`, `assignSeries` and `hasAction` ignore slugs that have no id
 * in the back end's environment.
 */
export interface ActionCalls {
  /**
   * Completes the open action that the filter names. The empty filter `{}` stands for all open actions: websites rely on that.
   * Resolves as soon as the requests are on their way, and never rejects.
   */
  retrieveAndCompleteActions: (zeltoId: string, filter: ActionFilter) => Promise<void>
  /** Resolves to whether the person has this action and it is still open. Rejects if the request fails. */
  hasAction: (zeltoId: string, slug: string) => Promise<boolean>
  /** Rejects if an action can't be assigned, unless the person has it already. */
  assignActions: (zeltoId: string, slugs: string[]) => Promise<void>
  /** Rejects if the request fails. */
  assignSeries: (zeltoId: string, slugs: string[]) => Promise<void>
}

export interface ActionCallsOptions {
  /** The back end's environment, such as "PRODUCTION". */
  env?: string
  /** Called each time the back end has completed or assigned something, even after the flow has been closed. */
  onChange?: () => void
  /**
   * Whether the session in which the flow was opened has ended. From then on nothing is sent, since somebody else may be logged
   * in.
   */
  hasEnded?: () => boolean
}

const findContentIds = (slugs: string[], idsBySlug: Record<string, string> = {}) =>
  slugs.flatMap(slug => idsBySlug[slug] ?? [])

export const createActionCalls = (
  client: GraphQLClient,
  { env, onChange, hasEnded = () => false }: ActionCallsOptions,
): ActionCalls => {
  const assignAction = async (zeltoId: string, actionContentId: string) => {
    try {
      await client.mutate({ mutation: ASSIGN_ACTION_MUTATION, variables: { zeltoId, actionContentId } })
    } catch (error) {
      if (hasEnded()) throw error
      // The back end refuses to assign an action twice. That is no failure.
      const openActionIds = await findOpenActionIds(client, zeltoId, { actionContentId }).catch(noop)
      if (!openActionIds?.length) throw error
    }
    onChange?.()
  }

  return {
    retrieveAndCompleteActions: async (zeltoId, filter) => {
      if (namesMissingAction(filter) || hasEnded()) return
      try {
        const ids = await findOpenActionIds(client, zeltoId, filter)
        if (hasEnded()) return
        for (const id of ids)
          completePatientAction(client, zeltoId, id, 'UTC').then(onChange).catch(captureException)
      } catch (error) {
        captureException(error)
      }
    },

    hasAction: async (zeltoId, slug) => {
      const [actionContentId] = findContentIds([slug], retrieveActionIdsByEnv(env))
      if (!actionContentId || hasEnded()) return false
      const openActionIds = await findOpenActionIds(client, zeltoId, { actionContentId })
      return openActionIds.length > 0
    },

    assignActions: async (zeltoId, slugs) => {
      if (hasEnded()) return
      const contentIds = findContentIds(slugs, retrieveActionIdsByEnv(env))
      await Promise.all(contentIds.map(id => assignAction(zeltoId, id)))
    },

    assignSeries: async (zeltoId, slugs) => {
      if (hasEnded()) return
      const seriesContentIds = findContentIds(slugs, retrieveSeriesIdsByEnv(env))
      await client.mutate({ mutation: ASSIGN_SERIES_MUTATION, variables: { zeltoId, seriesContentIds } })
      onChange?.()
    },
  }
}
