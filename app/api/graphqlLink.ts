import { ApolloLink, HttpLink } from '@apollo/client'
import { SetContextLink } from '@apollo/client/link/context'
import { createObservabilityLink } from '@zelto/utils/graphqlLinks'
import { appVersion } from './appVersion'
import { GRAPHQL_ENDPOINT } from './endpoints'
import { graphqlClient } from './graphqlClient'
import { handleTokenExpiration, successorOf } from './tokenRefresh'

/** A browser would wait for five minutes and Android for ever. */
const TIMEOUT_MS = 60_000

const send = async (uri: RequestInfo | URL, init: RequestInit) => {
  const controller = new AbortController()
  const abort = () => controller.abort()
  const timer = setTimeout(abort, TIMEOUT_MS)
  init.signal?.addEventListener('abort', abort)
  try {
    return await fetch(uri, { ...init, signal: controller.signal })
  } finally {
    clearTimeout(timer)
  }
}

/** As the REST calls do: what a refresh under way has left with the old token goes once more with the new one. */
const sendAndRenew: typeof fetch = async (uri, init = {}) => {
  const response = await send(uri, init)
  if (response.status !== 401) return response
  const sent = init.headers as Record<string, string>
  const newer = await successorOf(sent.authorization)
  return newer ? send(uri, { ...init, headers: { ...sent, authorization: newer } }) : response
}

const linkTo = (websiteURL: string, token: string | null) =>
  ApolloLink.from([
    new SetContextLink(async ({ headers }) => ({
      headers: {
        ...headers,
        authorization: (await handleTokenExpiration()) ?? token ?? '',
        'x-mobile-app-version': appVersion,
      },
    })),
    createObservabilityLink(),
    new HttpLink({ uri: websiteURL + GRAPHQL_ENDPOINT, fetch: sendAndRenew }),
  ])

let way = ''

/**
 * The client, with its way to this website and with this session's token. Asked for while a screen is being drawn, it
 * has them before anything in the screen wants data.
 */
export const graphqlClientOf = (token: string | null, websiteURL: string) => {
  if (way !== `${websiteURL} ${token}`) {
    way = `${websiteURL} ${token}`
    graphqlClient.setLink(linkTo(websiteURL, token))
  }
  return graphqlClient
}
