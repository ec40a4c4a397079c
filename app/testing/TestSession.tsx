import { type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { GraphQLContext } from '../registration/sessionWrappers'
import { currentStore } from '../store/currentStore'

/** Gives a screen what the app gives to those that need a session, with the store that the test has made. */
export const TestSession = ({ children }: { children: ReactNode }) => (
  <Provider store={currentStore()}>
    <GraphQLContext>{children}</GraphQLContext>
  </Provider>
)
