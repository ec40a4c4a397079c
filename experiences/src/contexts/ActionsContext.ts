import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { useContext, useMemo } from 'react'
import { type ActionCalls, type ActionCallsOptions, createActionCalls } from './actionCalls'
import { createSharedValue } from './createSharedValue'

interface Actions extends ActionCalls {
  /** Always empty, and unused here. Websites expect the field. */
  actions?: object
}

/** For components without a provider or without a GraphQL client: they send nothing. */
export const ActionsDefaults: Actions = {
  retrieveAndCompleteActions: async () => {},
  hasAction: async () => false,
  assignActions: async () => {},
  assignSeries: async () => {},
}

const useProvideActions = ({ env, onChange, hasEnded }: ActionCallsOptions): Actions => {
  const { gqlClient } = useContext(ZeltoContextComponents)
  return useMemo(() => {
    const calls = gqlClient ? createActionCalls(gqlClient, { env, onChange, hasEnded }) : ActionsDefaults
    return { ...calls, actions: {} }
  }, [gqlClient, env, onChange, hasEnded])
}

/**
 * Lets the flows of the enrollment complete and assign an applicant's actions, which are the cards on Today. The app or website
 * around the flows passes the `ActionCallsOptions` to the provider.
 */
export const [ActionsContext, ActionsProvider, useActionsContext] = createSharedValue(
  ActionsDefaults,
  useProvideActions,
)
