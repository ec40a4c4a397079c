import assert from 'node:assert/strict'
import { getContentId, LABS_ACTION } from '@zelto/experiences/contexts/enrollmentActions'
import { SCHEDULING_HOST } from '@zelto/experiences/scheduling/schedulingHost'
import type { Page } from 'playwright-core'
import { SAMPLE_PASSWORD } from '../../backend/samplePeople'
import { untilQuiet } from '../readWhenQuiet'

const EMAIL = 'applicant@example.com'

/** The addresses of the local servers. */
export interface Urls {
  WEBSITE_URL: string
  ENROLLMENT_URL: string
  OUTSIDE_URL: string
}

const urlsOf = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as { nativeConfiguration: Urls }).nativeConfiguration)

/** Brings the sample applicant further on the way to the treatment, behind the app's back. */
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
  /** Gives them the card with this slug, as the app does after the health profile. Gives its id. */
  const assign = async (slug: string): Promise<string> => {
    const { assignAction } = await change(
      `assignAction(zeltoId: "${zeltoId}", actionContentId: "${getContentId('LOCALHOST', slug)}") { patientActionId }`,
    )
    return assignAction.patientActionId
  }
  /** Has them choose a time for the visit to a provider. */
  const book = () =>
    send(`${OUTSIDE_URL}/sites/${SCHEDULING_HOST}/bookings`, {
      page: 'zelto-test/provider-visit',
      email: EMAIL,
      time: new Date().toISOString(),
    })
  const askPortal = async (method: string, path: string, body?: object) => {
    // What the app has sent has to be stored before it is read.
    if (method === 'GET' && 'evaluate' in app) await untilQuiet(app)
    return send(ENROLLMENT_URL + path, body, method)
  }
  /** Completes the health profile, and adds an insurance that pays. */
  const fillForms = async () => {
    await askPortal('PATCH', '/api/v1/applicant_tasks/rovivi_history', { is_complete: true })
    await askPortal('POST', '/api/v1/normalized-coverages', {
      member_id: 'A1',
      insurance_carrier: 'Example Health',
    })
  }
  return {
    zeltoId: zeltoId as string,
    askPortal,
    assign,
    book,
    fillForms,
    /** Does all that is asked of an applicant, so that the treatment can start. */
    approve: async () => {
      await fillForms()
      await book()
      await change(
        `markAction(zeltoId: "${zeltoId}", entityType: "", entityValue: "", userTimezone: "", completedOnUtc: "", patientActionId: "${await assign(LABS_ACTION)}") { patientActionId }`,
      )
      // The team goes on whenever somebody asks how things stand.
      await askPortal('GET', '/api/v1/all-enrollment-statuses')
    },
  }
}
