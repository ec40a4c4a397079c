import { assignAction } from '../journey/assignedActions'
import { findPerson } from '../people'
import { Calls } from '../server/calls'
import { makeEnrollment } from '../server/enrollment'
import { start } from '../testing'
import { START_TREATMENT_ACTION } from './enrollmentContent'

test('who applies is known to both servers, and becomes a patient', async () => {
  const { call, context, ask, logIn } = start()
  const portal = makeEnrollment(new Calls(), context)
  const apply = () =>
    portal.inject({
      method: 'POST',
      url: '/api/v1/users',
      payload: {
        user: {
          primary_email: 'Kim@example.com',
          password: 'Sample-1234',
          first_name: 'Kim',
          last_name: 'Ray',
        },
        language: 'es',
      },
    })
  const token = (await apply()).headers['x-zelto-token'] as string
  const again = await apply()
  expect([again.statusCode, again.json(), again.headers['x-zelto-token']]).toEqual([
    422,
    { error: { message: expect.any(String) } },
    undefined,
  ])

  const statuses = await portal.inject({
    url: '/api/v1/all-enrollment-statuses',
    headers: { authorization: token },
  })
  expect(statuses.json()).toMatchObject({
    tasks: { early_qualification: { is_complete: false } },
    user: { communication: [{ preferred: true, language_code: 'es' }] },
  })

  const { zelto_id, account_type } = await logIn('kim@example.com')
  const become = async (id: string, authorization?: string) =>
    (await call('POST', '/user/transition', { zelto_id: id }, authorization)).status
  expect([account_type, await become(zelto_id), await become('foreign', token)]).toEqual([
    'applicant',
    401,
    403,
  ])
  // Nobody has approved them.
  expect(await become(zelto_id, token)).toBe(403)
  assignAction(findPerson(context.people, 'kim@example.com')!, START_TREATMENT_ACTION)
  expect(await become(zelto_id, token)).toBe(204)
  expect(await ask(token, '{ patientUser { zeltoId name preferredLanguage } }')).toEqual({
    patientUser: { zeltoId: zelto_id, name: 'Kim Ray', preferredLanguage: 'es' },
  })
  expect((await logIn('kim@example.com')).account_type).toBe('patient')
})
