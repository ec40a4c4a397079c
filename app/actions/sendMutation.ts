import { captureException } from '@zelto/platform/crashReporter'
import { type DocumentNode } from '@zelto/utils/graphql'
import { graphqlClient } from '../api/graphqlClient'

/**
 * Sends a mutation that changes nothing in the store. Never rejects: a failure is reported with the `failureText`, and
 * gives undefined.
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
