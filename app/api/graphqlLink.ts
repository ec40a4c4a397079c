import { ApolloLink, HttpLink } from '@apollo/client'
import { createObservabilityLink } from '@zelto/utils/graphqlLinks'
import { appVersion } from './appVersion'
import { GRAPHQL_ENDPOINT } from './endpoints'
import { graphqlClient } from './graphqlClient'
import { RequestFailure, requestText } from './request'
import { sendWithToken } from './sendWithToken'

const QUERY_TIMEOUT_MS = 20_000
/** Longer, because after a timeout nobody knows whether the back end has made the change. */
const MUTATION_TIMEOUT_MS = 60_000

const linkTo = (websiteURL: string, token: string | null) => {
  const transport = (timeoutMs: number) =>
    new HttpLink({
      uri: websiteURL + GRAPHQL_ENDPOINT,
      headers: { 'x-mobile-app-version': appVersion },
      fetch: (uri, init) =>
        sendWithToken(token, async authorization => {
          const headers = { ...(init?.headers as object), authorization: authorization ?? '' }
          const answer = await requestText(String(uri), { ...init, headers }, timeoutMs)
          // The library takes a list for an answer without data.
          if (!answer?.trimStart().startsWith('{')) throw new RequestFailure({ isConnectionLost: true })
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

let linkKey = ''

/**
 * The client, set up for this website and this session's token. Call it while rendering: an effect would run after the
 * first queries of the screen.
 */
export const graphqlClientOf = (token: string | null, websiteURL: string) => {
  if (linkKey !== `${websiteURL} ${token}`) {
    linkKey = `${websiteURL} ${token}`
    graphqlClient.setLink(linkTo(websiteURL, token))
  }
  return graphqlClient
}
