import { captureException } from '@zelto/platform/crashReporter'
import { type DocumentNode } from '@zelto/utils/graphql'
import { graphqlClient } from '../api/graphqlClient'

/**
 * Sends a GraphQL mutation, and resolves to the data of the response. Never rejects: after a failure it resolves to undefined,
 * and the crash reporter gets an error with the `failureText`.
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
    captureException(new Error(failureText, { cause: thrown }))
    return undefined
  }
}
