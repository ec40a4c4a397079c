import type { OperationVariables } from '@apollo/client'
import type { DocumentNode, GraphQLClient } from './graphql'

interface Query {
  query: DocumentNode
  variables?: OperationVariables
  /** The message of the error that is thrown if the response contains errors. */
  failureText: string
  /** Whether the result of an earlier, identical query may be used. By default, the server is always asked. */
  mayBeCached?: boolean
}

// By the `errorPolicy` "all", the client returns an error in place of throwing it, so that it can be thrown with the `failureText`.

/** Runs a GraphQL query and returns its data. */
export const queryGraphQL = async <Data>(
  client: GraphQLClient,
  { query, variables = {}, failureText, mayBeCached = false }: Query,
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

interface Mutation {
  mutation: DocumentNode
  variables: OperationVariables
  /** The message of the error that is thrown if the response contains errors. */
  failureText: string
}

/** Runs a GraphQL mutation and returns its data. */
export const mutateGraphQL = async <Data>(
  client: GraphQLClient,
  { mutation, variables, failureText }: Mutation,
) => {
  const { data, error } = await client.mutate<Data>({ mutation, variables, errorPolicy: 'all' })
  if (error) throw new Error(failureText, { cause: error })
  return data
}
