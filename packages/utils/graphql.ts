export { type ApolloClient as GraphQLClient, type DocumentNode, gql } from '@apollo/client'
export { stripTypename } from '@apollo/client/utilities'
export { ApolloProvider as GraphQLProvider, useMutation, useQuery } from '@apollo/client/react'
