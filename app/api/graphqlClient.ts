import { createGraphQLClient } from '@zelto/utils/graphqlClient'

/** The one client of the GraphQL endpoint. Its way there is installed with each session (`installGraphQLLink`). */
export const graphqlClient = createGraphQLClient(undefined, {
  typePolicies: { PatientUser: { keyFields: ['zeltoId'] } },
})
