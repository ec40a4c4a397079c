import { captureException } from '@zelto/platform/crashReporter'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { type RefObject } from 'react'
import { type CardListHost } from './CardListHost'

type Request<Answer> = (zeltoId: string, client: GraphQLClient) => Promise<Answer>

/**
 * Returns a function that sends requests for the patient who is logged in now, and reports their failures. After a logout it
 * sends none: they would be for nobody, or for the next patient. It resolves to undefined if the request fails or isn't sent.
 */
export const createPatientRequest = (host: RefObject<CardListHost>) => {
  const patientId = host.current.zeltoId
  return async <Answer>(request: Request<Answer>) => {
    const { gqlClient, zeltoId } = host.current
    if (!gqlClient || !zeltoId || zeltoId !== patientId) return undefined
    return request(zeltoId, gqlClient).catch(captureException)
  }
}
