import type { OperationVariables } from '@apollo/client'
import type { DocumentNode, GraphQLClient } from './graphql'

/**
 * Runs a query, and rejects with this text if the answer carries errors. Unless `mayBeCached` is set it always asks the
 * server.
 */
export const askGraphQL = async <Data>(
  client: GraphQLClient,
  query: DocumentNode,
  variables: OperationVariables,
  failureText: string,
  { mayBeCached = false } = {},
) => {
  const { data, error } = await client.query<Data>({
    query,
    variables,
    errorPolicy: 'all',
    fetchPolicy: mayBeCached ? 'cache-first' : 'network-only',
  })
  if (error) throw new Error(failureText, { cause: error })
  return data
}

/** Runs a mutation, and rejects with this text if the answer carries errors. */
export const tellGraphQL = async <Data>(
  client: GraphQLClient,
  mutation: DocumentNode,
  variables: OperationVariables,
  failureText: string,
) => {
  const { data, error } = await client.mutate<Data>({ mutation, variables, errorPolicy: 'all' })
  if (error) throw new Error(failureText, { cause: error })
  return data
}
