import { createGraphQLClient } from '@zelto/utils/graphqlClient'
import { atLogout } from './endings'

/** The one client of the GraphQL endpoint. Its way there comes with each session (`graphqlClientOf`). */
export const graphqlClient = createGraphQLClient(undefined, {
  typePolicies: { PatientUser: { keyFields: ['zeltoId'] } },
})

// Nothing is fetched again, and what is under way for the old session fails.
atLogout(() => graphqlClient.clearStore())
