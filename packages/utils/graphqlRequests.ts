import type { OperationVariables } from '@apollo/client'
import type { DocumentNode, GraphQLClient } from './graphql'

/**
 * Runs a query and returns its data. If the response contains errors, it throws an error with the `failureText`. With
 * `mayBeCached`, it asks the server only if the same query hasn't been answered before.
 */
export const queryGraphQL = async <Data>(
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

/** Runs a mutation and returns its data. If the response contains errors, it throws an error with the `failureText`. */
export const mutateGraphQL = async <Data>(
  client: GraphQLClient,
  mutation: DocumentNode,
  variables: OperationVariables,
  failureText: string,
) => {
  const { data, error } = await client.mutate<Data>({ mutation, variables, errorPolicy: 'all' })
  if (error) throw new Error(failureText, { cause: error })
  return data
}
