/*
 * Sends operations through the observability link into an `HttpLink` with a replaced `fetch`, and
 * compares the headers that arrive there.
 */
import { ApolloLink, HttpLink } from '@apollo/client'
import { gql } from './graphql'
import { createGraphQLClient } from './graphqlClient'
import { createObservabilityLink } from './graphqlLinks'

test('requests name their operation in headers beside those already set', async () => {
  const sent: (string | null)[][] = []
  const answer = async (_: unknown, options?: RequestInit) => {
    const headers = new Headers(options?.headers)
    sent.push(['x-zelto-gql-kind', 'x-zelto-gql-name', 'authorization'].map(name => headers.get(name)))
    return new Response('{"data":{"ok":true}}', { headers: { 'content-type': 'application/json' } })
  }
  const client = createGraphQLClient()
  // `HttpLink` ends the chain, so the link that adds headers has to stand before it.
  client.setLink(
    ApolloLink.from([createObservabilityLink(), new HttpLink({ uri: '/graphql', fetch: answer })]),
  )
  const context = { headers: { authorization: 'token' } }
  await client.query({ query: gql('query Goal { ok }'), context })
  // The query before has put `ok` into the cache. Without `network-only`, this one would be
  // answered from there and send nothing.
  await client.query({ query: gql('{ ok }'), context, fetchPolicy: 'network-only' })
  await client.mutate({ mutation: gql('mutation Save { ok }'), context })
  expect(sent).toEqual([
    ['query', 'Goal', 'token'],
    ['query', 'unknown', 'token'],
    ['mutation', 'Save', 'token'],
  ])
})
