import assert from 'node:assert/strict'
import { getContentId, LABS_ACTION } from '@zelto/experiences/contexts/enrollmentActions'
import { SCHEDULING_HOST } from '@zelto/experiences/scheduling/schedulingHost'
import type { Page } from 'playwright-core'
import { SAMPLE_PASSWORD } from '../backend/people'

const EMAIL = 'applicant@example.com'

/** Those of the local servers. */
export interface Urls {
  WEBSITE_URL: string
  ENROLLMENT_URL: string
  OUTSIDE_URL: string
}

const urlsOf = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as { nativeConfiguration: Urls }).nativeConfiguration)

/** Brings the sample applicant further on the way to the treatment, before they log in. */
export const behindApplicant = async (app: Page | Urls) => {
  const { WEBSITE_URL, ENROLLMENT_URL, OUTSIDE_URL } = 'evaluate' in app ? await urlsOf(app) : app
  let authorization = ''
  const send = async (url: string, body?: object, method = body ? 'POST' : 'GET') => {
    const headers = { authorization, ...(body && { 'Content-Type': 'application/json' }) }
    const answer = await fetch(url, { method, headers, body: JSON.stringify(body) })
    assert.ok(answer.ok, `${url} answers with ${answer.status}`)
    return (await answer.json()) as any
  }
  const { token, zelto_id: zeltoId } = await send(`${WEBSITE_URL}/api/v1/login`, {
    email: EMAIL,
    password: SAMPLE_PASSWORD,
  })
  authorization = token
  const change = async (mutation: string) => {
    const { data, errors } = await send(`${WEBSITE_URL}/graphql`, { query: `mutation { ${mutation} }` })
    assert.equal(errors, undefined)
    return data
  }
  /** Gives them the card that leads to a lab, and gives its id. */
  const orderLabs = async (): Promise<string> => {
    const id = getContentId('LOCALHOST', LABS_ACTION)
    const { assignAction } = await change(
      `assignAction(zeltoId: "${zeltoId}", actionContentId: "${id}") { patientActionId }`,
    )
    return assignAction.patientActionId
  }
  return {
    orderLabs,
    /** Does all that is asked of an applicant, so that the treatment can start. */
    approve: async () => {
      await send(`${ENROLLMENT_URL}/api/v1/applicant_tasks/rovivi_history`, { is_complete: true }, 'PATCH')
      await send(`${ENROLLMENT_URL}/api/v1/normalized-coverages`, {
        member_id: 'A1',
        insurance_carrier: 'Example Health',
      })
      await send(`${OUTSIDE_URL}/sites/${SCHEDULING_HOST}/bookings`, {
        page: 'zelto-test/provider-visit',
        email: EMAIL,
        time: new Date().toISOString(),
      })
      await change(
        `markAction(zeltoId: "${zeltoId}", entityType: "", entityValue: "", userTimezone: "", completedOnUtc: "", patientActionId: "${await orderLabs()}") { patientActionId }`,
      )
      // The team goes on whenever somebody asks how things stand.
      await send(`${ENROLLMENT_URL}/api/v1/all-enrollment-statuses`)
    },
  }
}
