/*
 * Logs in to the website's API as the sample applicant and, with the token from that answer, runs
 * the GraphQL mutation that assigns the card.
 */
import assert from 'node:assert/strict'
import { getContentId, SCHEDULE_HP_ACTION } from '@zelto/experiences/contexts/enrollmentActions'
import { SAMPLE_PASSWORD } from '../backend/people'

const ASSIGN_ACTION = `mutation ($id: String!) {
  assignAction(zeltoId: "", actionContentId: $id) { patientActionId }
}`

/** Gives the sample applicant the card of the visit to a provider, as the app does after the health profile. */
export const assignVisit = async (websiteUrl: string) => {
  const call = async (path: string, body: object, authorization = '') => {
    const answer = await fetch(websiteUrl + path, {
      method: 'POST',
      headers: { authorization, 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    })
    return (await answer.json()) as any
  }
  const { token } = await call('/api/v1/login', {
    email: 'applicant@example.com',
    password: SAMPLE_PASSWORD,
  })
  const variables = { id: getContentId('LOCALHOST', SCHEDULE_HP_ACTION) }
  const { data } = await call('/graphql', { query: ASSIGN_ACTION, variables }, token)
  // GraphQL can report an error in an answer that is otherwise normal, so the id is what shows
  // that the card was given.
  assert.ok(data.assignAction.patientActionId)
}
