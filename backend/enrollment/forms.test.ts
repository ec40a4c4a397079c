import { Calls } from '../server/calls'
import { makeEnrollmentPortal } from '../server/enrollmentPortal'
import { setDate, startWebsite } from '../testing'

afterEach(() => void jest.useRealTimers())

test('a surgery of this year can be entered, also when the year has changed since the start', async () => {
  setDate('2026-12-31T23:50')
  const { context, logIn } = startWebsite()
  const { token: authorization } = await logIn('applicant@example.com')
  const portal = makeEnrollmentPortal(new Calls(), context)
  const lastYear = async () => {
    const answer = await portal.inject({ url: '/api/v1/forms/rovivi-profile', headers: { authorization } })
    const [, surgeries] = answer.json().form_schema.pages[2].sections[0].questions
    return surgeries.options_schema[1].validation.find(({ type }: { type: string }) => type === 'max').value
  }
  expect(await lastYear()).toBe(2026)
  setDate('2027-01-01T00:10')
  expect(await lastYear()).toBe(2027)
})
