import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { useContext, useMemo } from 'react'
import { type ActionCalls, type ActionsHost, createActionCalls } from './actionCalls'
import { createSharedValue } from './createSharedValue'

interface Actions extends ActionCalls {
  /** An empty record from the provider. Nothing here uses it, but websites expect the field. */
  actions?: object
}

/** Without a client for the back end nothing is sent. */
export const ActionsDefaults: Actions = {
  retrieveAndCompleteActions: async () => {},
  hasAction: async () => false,
  assignActions: async () => {},
  assignSeries: async () => {},
}

/** Lets the flows of the enrollment complete and assign a person's actions (`enrollmentActions.ts`). */
export const [ActionsContext, ActionsProvider, useActionsContext] = createSharedValue(
  ActionsDefaults,
  ({ env, onChange, hasEnded }: ActionsHost) => {
    const { gqlClient } = useContext(ZeltoContextComponents)
    return useMemo(() => {
      const calls = gqlClient ? createActionCalls(gqlClient, { env, onChange, hasEnded }) : ActionsDefaults
      return { ...calls, actions: {} }
    }, [gqlClient, env, onChange, hasEnded])
  },
)
