import {
  GET_COVERAGES,
  GET_ELIGIBILITY_RESPONSES,
  GET_PATIENT,
  UPDATE_COVERAGE,
  UPDATE_PATIENT,
} from '@zelto/experiences/patientCoverage/patientCoverageQueries'
import { formatBody, formatResponse } from '@zelto/utils/keyCase'
import type { Coverage, EligibilityResponse } from '@zelto/wire/insurance'
import { Calls } from '../server/calls'
import { makeEnrollmentPortal } from '../server/enrollmentPortal'
import { STAFF, startWithStaff } from '../staff/startWithStaff'
import { setDate } from '../testing'

/** A website and an enrollment portal with the same people, and somebody of the staff. */
const open = async () => {
  const staff = await startWithStaff()
  const portal = makeEnrollmentPortal(new Calls(), staff.context)
  return {
    ...staff,
    askPortal: async (authorization: string, method: 'GET' | 'PATCH', url: string, body?: object) => {
      const payload = body && (formatBody(body) as string)
      const headers = { authorization, ...(body && { 'content-type': 'application/json' }) }
      const answer = await portal.inject({ method, url: `/api/v1${url}`, payload, headers })
      return formatResponse<any>(answer.json())
    },
  }
}

afterEach(() => jest.useRealTimers())

test('staff correct a member id, and three seconds later everybody has the new answer', async () => {
  setDate('2026-03-05T10:00:00Z')
  const { ask, askPortal, logIn, idOf } = await open()
  const patientId = idOf('diabetes')
  const { token } = await logIn('diabetes@example.com')
  const readAnswers = async (): Promise<EligibilityResponse[]> =>
    (await ask(GET_ELIGIBILITY_RESPONSES, { patientId })).eligibilityResponses
  const [refusal] = await readAnswers()
  expect(refusal!.outcome!.coding![0]!.code).toEqual({ value: 'Ineligible' })

  const { id, meta }: Coverage = (await ask(GET_COVERAGES, { patientId })).coverages[0]
  const update = {
    coverage: { subscriberId: { value: 'OP55905' }, period: { end: { valueUs: '1772704800000000' } } },
    coverageId: id!.value,
    versionId: meta!.versionId!.value,
  }
  expect(await ask(UPDATE_COVERAGE, update)).toMatchObject({ updateCoverage: { coverage: { id } } })
  expect(await ask(UPDATE_COVERAGE, update)).toBe('Somebody else has changed this in the meantime.')

  setDate('2026-03-05T10:00:02Z')
  expect(await readAnswers()).toEqual([refusal])
  setDate('2026-03-05T10:00:03Z')
  const [answer, ...older] = await readAnswers()
  expect(older).toEqual([refusal])
  expect(answer!.meta!.versionId).not.toEqual(refusal!.meta!.versionId)

  // The page of the portal gets the same.
  const [seen] = await askPortal(token, 'GET', '/eligibility_responses')
  expect(seen).toMatchObject({
    id: answer!.id,
    meta: { lastUpdated: { valueUs: Date.parse('2026-03-05T10:00:03Z') * 1000 } },
    outcome: { coding: [{ code: { value: 'Eligible' } }, {}, {}] },
    contained: [
      { patient: { name: [{ use: { value: 'OFFICIAL' }, family: { value: 'Rivers' } }] } },
      { coverage: { subscriberId: { value: 'OP55905' }, grouping: { group: { value: 'G-500' } } } },
    ],
  })
})

test('an applicant’s own data is what staff see, and the reverse', async () => {
  const { ask, askPortal, call, logIn, idOf } = await open()
  const patientId = idOf('applicant')
  const { token } = await logIn('applicant@example.com')
  await askPortal(token, 'PATCH', '/users/self', { lastName: 'Hilton', gender: 'o', sexAtBirth: 'f' })
  const { patient } = await ask(GET_PATIENT, { patientId })
  expect(patient).toMatchObject({ gender: { value: 3 }, name: [{ family: { value: 'Hilton' } }] })
  const change = {
    patientId,
    versionId: patient.meta.versionId.value,
    gender: 2,
    firstName: 'Tess',
    lastName: 'Hill',
    birthDate: '1966-08-31',
  }
  await ask(UPDATE_PATIENT, change)
  expect(await askPortal(token, 'GET', '/users/self')).toMatchObject({
    firstName: 'Tess',
    lastName: 'Hill',
    dateOfBirth: '1966-08-31',
    gender: 'f',
    sexAtBirth: 'f',
  })
  expect(await ask(UPDATE_PATIENT, change)).toMatch('Somebody else')

  // Nor does a save undo what was corrected elsewhere.
  const { versionId } = (await ask(GET_PATIENT, { patientId })).patient.meta
  await call('PATCH', `/identity/users/${patientId}`, { last_name: 'Hilton' })
  expect(await ask(UPDATE_PATIENT, { ...change, versionId: versionId.value })).toMatch('Somebody else')
})

test('only staff get at other people’s insurance, and files only come from a page of the website', async () => {
  const { website, callApp: call, logIn, idOf, ask, cookie, csrfToken } = await open()
  const id = idOf('reversal')
  expect((await call('POST', '/api/v1/login', STAFF)).status).toBe(401)
  const { token } = await logIn()
  const query = `{ patient(patientId: "${id}") { birthDate { valueUs } } }`
  expect((await call('POST', '/graphql', { query }, token)).body.errors).toHaveLength(1)
  expect((await call('POST', '/graphql', { query })).status).toBe(401)
  expect((await call('GET', `/coverage_document_references/${id}`, undefined, token)).status).toBe(401)

  const { coverages } = await ask(GET_COVERAGES, { patientId: id })
  const upload = async (sentToken: string, sentCookie = cookie) => {
    const form = new FormData()
    form.append('file', new File(['<svg/>'], 'card.svg', { type: 'image/svg+xml' }))
    form.append('coverage_id', coverages[0].id.value)
    form.append('csrf_token', sentToken)
    const request = new Request('http://localhost', { method: 'POST', body: form })
    return website.inject({
      method: 'POST',
      url: `/coverage_document_reference/${id}`,
      headers: { cookie: sentCookie, 'content-type': request.headers.get('content-type')! },
      payload: Buffer.from(await request.arrayBuffer()),
    })
  }
  expect((await upload('')).statusCode).toBe(403)
  expect((await upload(csrfToken, '')).statusCode).toBe(401)
  const card = (await upload(csrfToken)).json()
  const file = await website.inject({
    url: `/get_document_reference_binary/${card.id.value}`,
    headers: { cookie },
  })
  expect([file.headers['content-type'], file.payload]).toEqual(['image/svg+xml', '<svg/>'])
})
