import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { captureException } from '@zelto/platform/crashReporter'
import { type DocumentNode, graphqlErrorText } from '@zelto/utils/graphql'
import { graphqlClient } from '../api/graphqlClient'

/**
 * Sends a mutation that changes nothing in the store. Never rejects: a failure is reported, and gives undefined.
 * `failureText` introduces the errors of the back end in that report.
 */
export const sendMutation = async <Data>(
  mutation: DocumentNode,
  variables: Record<string, unknown>,
  failureText: string,
) => {
  try {
    const { data } = await graphqlClient.mutate<Data>({ mutation, variables })
    return data
  } catch (thrown) {
    captureException(
      CombinedGraphQLErrors.is(thrown)
        ? new Error(`${failureText}: ${graphqlErrorText(thrown)}`, { cause: thrown })
        : thrown,
    )
    return undefined
  }
}
