import { createGraphQLClient } from '@zelto/utils/graphqlClient'
import { addLogoutCleanup } from './logoutCleanups'

/** The only client of the GraphQL endpoint. `graphqlClientOf` gives it the address and the token of each session. */
export const graphqlClient = createGraphQLClient(undefined, {
  typePolicies: {
    PatientUser: { keyFields: ['zeltoId'] },
    // A comment has the id of its post, and would take its place.
    CommunityPost: { keyFields: false },
  },
})

// Unlike `resetStore`, this fetches nothing again. Queries of the old session that are still running fail.
addLogoutCleanup(() => graphqlClient.clearStore())
