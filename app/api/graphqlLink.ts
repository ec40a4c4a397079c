import { ApolloLink, HttpLink } from '@apollo/client'
import { createObservabilityLink } from '@zelto/utils/graphqlLinks'
import { appVersion } from './appVersion'
import { GRAPHQL_ENDPOINT } from './endpoints'
import { graphqlClient } from './graphqlClient'
import { requestText } from './request'
import { RequestFailure } from './RequestFailure'
import { sendWithToken } from './sendWithToken'

const QUERY_TIMEOUT_MS = 20_000
/** Longer than for a query: after a timeout the app can't know whether the back end has made the change. */
const MUTATION_TIMEOUT_MS = 60_000

/** Sends operations to the website, with the current token of the session that `token` belongs to. */
const linkTo = (websiteURL: string, token: string | null) => {
  const transport = (timeoutMs: number) =>
    new HttpLink({
      uri: websiteURL + GRAPHQL_ENDPOINT,
      headers: { 'x-mobile-app-version': appVersion },
      fetch: (uri, init) =>
        sendWithToken(token, async authorization => {
          const headers = { ...(init?.headers as object), authorization: authorization ?? '' }
          const answer = await requestText(String(uri), { ...init, headers }, { timeoutMs })
          // A GraphQL answer is a record. Apollo would take a list for a successful answer without data.
          if (!answer?.trimStart().startsWith('{'))
            throw new RequestFailure({ networkProblem: 'connectionLost' })
          return new Response(answer)
        }),
    })
  return ApolloLink.from([
    createObservabilityLink(),
    ApolloLink.split(
      ({ operationType }) => operationType === 'mutation',
      transport(MUTATION_TIMEOUT_MS),
      transport(QUERY_TIMEOUT_MS),
    ),
  ])
}

/** The website and the token that the client is set up for. */
let linkKey = ''

/**
 * Returns the GraphQL client after setting it up for this website and this session's token. Call this while rendering: in an
 * effect it would come after the first queries of the screen, which would go out with the old token.
 */
export const graphqlClientOf = (token: string | null, websiteURL: string) => {
  if (linkKey !== `${websiteURL} ${token}`) {
    linkKey = `${websiteURL} ${token}`
    graphqlClient.setLink(linkTo(websiteURL, token))
  }
  return graphqlClient
}
