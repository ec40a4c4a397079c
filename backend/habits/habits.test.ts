import { spanOfDay } from '@zelto/utils/days'
import type { PatientActionsAnswer } from '@zelto/wire/patientActions'
import { startWebsite } from '../testing'

test('a habit has one completion a day, whichever device sends it, and an ended habit is gone', async () => {
  const { call, logIn } = startWebsite()
  const { token } = await logIn()
  const { start: after, end: before } = spanOfDay()
  const query = new URLSearchParams({
    isActive: 'true',
    shouldIncludeCompletions: 'true',
    after: after.toISOString(),
    before: before.toISOString(),
  })
  const today = async () =>
    (await call<PatientActionsAnswer>('GET', `/api/v2/actions?${query}`, undefined, token)).body
      .patient_actions!
  const [, water] = await today()
  const id = water!.patient_action_id
  const completion = { entity_type: 'checkmark', completed_on_utc: new Date().toUTCString() }
  const send = async (own: object) =>
    (await call('PATCH', `/api/v1/patients/actions/${id}/completions`, { ...completion, ...own }, token)).body
  const { patient_action_completion_id } = await send({ entity_value: 'true' })
  const changed = { ...completion, entity_value: 'false', patient_action_completion_id }
  expect(await send(changed)).toEqual(changed)
  // Other devices haven't heard of it.
  for (const entity_value of ['true', 'true', 'false', 'true']) {
    const stored = { ...changed, entity_value }
    expect(await send({ entity_value })).toEqual(stored)
    expect((await today())[1]!.completions).toEqual([stored])
  }
  // As if this device had been on since then.
  const earlier = await send({ ...changed, completed_on_utc: '2024-05-01T17:00:00Z' })
  expect(earlier.patient_action_completion_id).not.toBe(patient_action_completion_id)
  await call('PUT', '/api/v1/actions', { ...water, end_date_utc: new Date().toUTCString() }, token)
  expect((await today()).map(({ patient_action_id }) => patient_action_id)).not.toContain(id)
})
