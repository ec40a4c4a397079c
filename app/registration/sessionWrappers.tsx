import { AlgoliaClient } from '@zelto/platform/contentSearch/AlgoliaClient'
import { GraphQLProvider } from '@zelto/utils/graphql'
import { type ReactNode } from 'react'
import { EPClient } from '../actions/enrollmentClient'
import { graphqlClientOf } from '../api/graphqlLink'
import { ScreenWidthProvider } from '../components/layout/ScreenWidth'
import { ZeltoContextProvider } from '../context/ZeltoContextProvider'
import { useSelector } from '../store/hooks'
import { selectAuthToken } from '../store/slices/auth'
import { selectUrlEnvironment, selectWebsiteURL } from '../store/slices/config'
import { SafeAreaWrapper, StoreWrapper } from './wrappers'

interface Children {
  children: ReactNode
}

const enrollmentClient = new EPClient()

let algoliaClient = new AlgoliaClient()
/** The same for all screens, until the app is switched to another back end. */
const algoliaClientOf = (environment: string) => {
  if (algoliaClient.environment !== environment) algoliaClient = new AlgoliaClient(environment)
  return algoliaClient
}

export const GraphQLContext = ({ children }: Children) => {
  const client = graphqlClientOf(useSelector(selectAuthToken), useSelector(selectWebsiteURL))
  return (
    <ZeltoContextProvider
      gqlClient={client}
      enrollmentClient={enrollmentClient}
      algoliaClient={algoliaClientOf(useSelector(selectUrlEnvironment))}
    >
      <GraphQLProvider client={client}>{children}</GraphQLProvider>
    </ZeltoContextProvider>
  )
}

/** For loading screens, which choose their own place. */
export const SessionContext = ({ children }: Children) => (
  <StoreWrapper>
    <GraphQLContext>{children}</GraphQLContext>
  </StoreWrapper>
)

export const FullWidthLoggedInScreen = ({ children }: Children) => (
  <SessionContext>
    <SafeAreaWrapper>
      <ScreenWidthProvider>{children}</ScreenWidthProvider>
    </SafeAreaWrapper>
  </SessionContext>
)
