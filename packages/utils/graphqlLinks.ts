import { ApolloLink } from '@apollo/client'

/** Tells the back end's monitoring in two headers which operation a request carries. */
export const createObservabilityLink = () =>
  new ApolloLink((operation, forward) => {
    const { operationType, operationName = 'unknown' } = operation
    if (operationType !== 'subscription')
      operation.setContext(({ headers }) => ({
        headers: { ...headers, 'x-zelto-gql-kind': operationType, 'x-zelto-gql-name': operationName },
      }))
    return forward(operation)
  })
