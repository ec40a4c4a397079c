import { createGraphQLClient } from '@zelto/utils/graphqlClient'
import { addLogoutCleanup } from './logoutCleanups'

/** The app's only GraphQL client. Before the first query `graphqlClientOf` has to set the address and the session's token. */
export const graphqlClient = createGraphQLClient(undefined, {
  typePolicies: {
    PatientUser: { keyFields: ['zeltoId'] },
    // A comment has the same id as its post. Cached by their ids, one would overwrite the other.
    CommunityPost: { keyFields: false },
  },
})

// Not `resetStore`, which would send the queries again. Queries of the old session that are still running fail.
addLogoutCleanup(() => graphqlClient.clearStore())
