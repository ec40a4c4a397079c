export { type ApolloClient as GraphQLClient, type DocumentNode, gql } from '@apollo/client'
export { ApolloProvider as GraphQLProvider, useMutation, useQuery } from '@apollo/client/react'

/** The errors that the back end has answered with, as JSON. Without an answer, why there is none. */
export const graphqlErrorText = (error: { message: string }) =>
  'errors' in error ? JSON.stringify(error.errors) : error.message
