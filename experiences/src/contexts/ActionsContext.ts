import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { useContext, useMemo } from 'react'
import { type ActionCalls, type ActionCallsOptions, createActionCalls } from './actionCalls'
import { createSharedValue } from './createSharedValue'

interface Actions extends ActionCalls {
  /** Always empty, and unused here. Websites expect the field. */
  actions?: object
}

/** What `useActionsContext` returns if there is no provider or no GraphQL client. These functions send nothing. */
export const ActionsDefaults: Actions = {
  retrieveAndCompleteActions: async () => {},
  hasAction: async () => false,
  assignActions: async () => {},
  assignSeries: async () => {},
}

/** Creates the value of the `ActionsProvider`, whose properties are the `ActionCallsOptions`. */
const useProvideActions = ({ env, onChange, hasEnded }: ActionCallsOptions): Actions => {
  const { gqlClient } = useContext(ZeltoContextComponents)
  return useMemo(() => {
    const calls = gqlClient ? createActionCalls(gqlClient, { env, onChange, hasEnded }) : ActionsDefaults
    return { ...calls, actions: {} }
  }, [gqlClient, env, onChange, hasEnded])
}

/**
 * Lets the flows of the enrollment complete and assign an applicant's actions, which are the cards on Today. The app or website
 * puts the provider around a flow, and the flow calls `useActionsContext`.
 */
export const [ActionsContext, ActionsProvider, useActionsContext] = createSharedValue(
  ActionsDefaults,
  useProvideActions,
)
