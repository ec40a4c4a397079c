import { getContentId, LABS_ACTION } from '@zelto/experiences/contexts/enrollmentActions'
import type { CarePlanResponse } from '@zelto/wire/carePlan'
import type { PatientActionsAnswer } from '@zelto/wire/patientActions'
import { changeIdentity, identityOf } from '../identity/identityOf'
import { assignAction } from '../journey/assignedActions'
import { findPersonByEmail } from '../people'
import { Calls } from '../server/calls'
import { makeEnrollmentPortal } from '../server/enrollmentPortal'
import { startWebsite } from '../testing'
import { START_TREATMENT_ACTION } from './enrollmentContent'

test('who applies is known to both servers, and becomes a patient', async () => {
  const { call, context, ask, logIn } = startWebsite()
  const portal = makeEnrollmentPortal(new Calls(), context)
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
  assignAction(findPersonByEmail(context.people, 'kim@example.com')!, START_TREATMENT_ACTION)
  expect(await become(zelto_id, token)).toBe(204)
  expect(await ask(token, '{ patientUser { zeltoId name preferredLanguage } }')).toEqual({
    patientUser: { zeltoId: zelto_id, name: 'Kim Ray', preferredLanguage: 'es' },
  })
  expect((await logIn('kim@example.com')).account_type).toBe('patient')
})

test('a new patient is who the applicant was', async () => {
  const { call, context, ask, logIn } = startWebsite()
  const portal = makeEnrollmentPortal(new Calls(), context)
  const { token, zelto_id } = await logIn('applicant@example.com')
  const person = findPersonByEmail(context.people, 'applicant@example.com')!
  const patch = (task: string, payload: object) =>
    portal.inject({
      method: 'PATCH',
      url: `/api/v1/applicant_tasks/${task}`,
      payload,
      headers: { authorization: token },
    })
  // Staff know them before they give an address.
  identityOf(person)
  changeIdentity(person, { first_name: 'Mary Ann' })
  const insulin = { proprietary_name: 'Insulin glargine', dosage: '100 units/mL', frequency: 'At bedtime' }
  const home = { home_address_1: '5 Lake View', home_city: 'Denver', home_state: 'CO', home_zip: '80202' }
  const shipping = { shipping_address_1: '7 Ship Street', shipping_city: 'Chicago', shipping_zip: '60601' }
  await patch('rovivi_history', { ...home, ...shipping, have_medications: true, medications: [insulin] })
  await patch('early_qualification', { diabetes_diagnosis: 'prediabetes', access_option: 'self_pay' })
  const { patientActionId } = assignAction(person, getContentId('LOCALHOST', LABS_ACTION)!)
  await ask(
    token,
    `mutation { markAction(zeltoId: "${zelto_id}", entityType: "", entityValue: "", completedOnUtc: "",
      patientActionId: "${patientActionId}", userTimezone: "America/Denver") { patientActionId } }`,
  )
  assignAction(person, START_TREATMENT_ACTION)
  await call('POST', '/user/transition', { zelto_id }, token)

  expect(
    await ask(
      token,
      `{ patientUser { primaryMobilePhone timezone billableCondition participantType }
        requestSuppliesForm(zeltoId: "${zelto_id}") { firstName lastName address { street1 city zip } } }`,
    ),
  ).toEqual({
    patientUser: {
      primaryMobilePhone: '+14155550145',
      timezone: 'America/Denver',
      billableCondition: 'Prediabetes',
      participantType: 'Individual',
    },
    requestSuppliesForm: {
      firstName: 'Mary Ann',
      lastName: 'Hill',
      address: { street1: '7 Ship Street', city: 'Chicago', zip: '60601' },
    },
  })
  expect(identityOf(person)).toMatchObject({
    primary_phone: '415-555-0145',
    primary_address: { address_1: '5 Lake View', province: 'CO' },
    addresses: [{ type: 'home' }, { type: 'shipping', address_1: '7 Ship Street' }],
  })

  const { body: plan } = await call<CarePlanResponse>('GET', '/api/v2/care_plan', undefined, token)
  expect(plan.user_medications).toMatchObject([
    { drugName: 'Insulin glargine', currentDosages: [{ dose: '100 units/mL', frequency: 'At bedtime' }] },
  ])
  const { body } = await call<PatientActionsAnswer>('GET', '/api/v2/actions/biomarkers', undefined, token)
  expect(body.patient_actions!.map(({ type }) => type.replace(' ', '_'))).toEqual(
    plan.user_tracking!.map(({ type }) => type),
  )
})
