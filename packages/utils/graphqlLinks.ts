import { ApolloLink } from '@apollo/client'

/** Adds two headers with the kind and the name of each GraphQL operation, for the monitoring of the back end. */
export const createObservabilityLink = () =>
  new ApolloLink((operation, forward) => {
    const { operationType, operationName = 'unknown' } = operation
    if (operationType !== 'subscription')
      operation.setContext(({ headers }) => ({
        headers: { ...headers, 'x-zelto-gql-kind': operationType, 'x-zelto-gql-name': operationName },
      }))
    return forward(operation)
  })
