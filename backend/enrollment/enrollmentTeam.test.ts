import { getContentId } from '@zelto/experiences/contexts/enrollmentActions'
import { SCHEDULING_HOST } from '@zelto/experiences/scheduling/schedulingHost'
import { assignAction, completeActionBySlug } from '../journey/assignedActions'
import { labResultsOf } from '../labResults/labResultsOf'
import { findPersonByEmail } from '../people'
import { Calls } from '../server/calls'
import { makeEnrollmentPortal } from '../server/enrollmentPortal'
import { makeOutsideServices } from '../server/outsideServices'
import { setDate, startWebsite } from '../testing'

const NOON = Date.parse('2026-03-02T12:00:00Z')
const INSURANCE = '/api/v1/normalized-coverages'
const VISIT = 'meet-with-a-zelto-provider'

/** The sample applicant, whose health profile is complete, and what the portal and the services outside say to them. */
const apply = async () => {
  const { context, call, ask, logIn } = startWebsite()
  const servers = {
    portal: makeEnrollmentPortal(new Calls(), context),
    outside: makeOutsideServices(new Calls(), context),
  }
  const { token, zelto_id } = await logIn('applicant@example.com')
  const send = async (
    server: keyof typeof servers,
    url: string,
    payload?: object,
    method: 'GET' | 'POST' | 'PATCH' = payload ? 'POST' : 'GET',
  ) => {
    const answer = await servers[server].inject({ method, url, payload, headers: { authorization: token } })
    return String(answer.headers['content-type']).includes('json') ? answer.json() : answer.payload
  }
  await send('portal', '/api/v1/activate-care-team', {})
  await send('portal', '/api/v1/applicant_tasks/rovivi_history', { is_complete: true }, 'PATCH')
  const person = findPersonByEmail(context.people, 'applicant@example.com')!
  return {
    send,
    slugs: async () => {
      const { actions } = await ask(token, `{ actions(zeltoId: "${zelto_id}") { oneTimeActions { slug } } }`)
      return actions.oneTimeActions.map(({ slug }: { slug: string }) => slug) as string[]
    },
    checkOff: (slug: string) => {
      assignAction(person, getContentId('LOCALHOST', slug)!)
      completeActionBySlug(person, slug)
    },
    tasks: async () => (await send('portal', '/api/v1/all-enrollment-statuses')).ops_tasks,
    becomePatient: () => call('POST', '/user/transition', { zelto_id }, token),
    journey: () => ask(token, `{ seriesList(zeltoId: "${zelto_id}") { title } }`),
    labResults: () => labResultsOf(person).sets.length,
    /** What the app says of the treatment so far. */
    treatment: async () => {
      const { token: again } = await logIn('applicant@example.com')
      const { body: week } = await call('GET', '/api/v1/weekly_summary', undefined, again)
      const { patientUser, patientSupplyDeliveries } = await ask(
        again,
        `{ patientUser { daysOnZelto }
          patientSupplyDeliveries(zeltoId: "${zelto_id}") { deliveries { shippedDate items { title } } } }`,
      )
      return {
        days: [patientUser.daysOnZelto, week.days_on_zelto],
        baseline: week.baseline_a1c?.a1c_baseline,
        provider: week.permanent_clinician?.fullname,
        shipments: patientSupplyDeliveries.deliveries,
      }
    },
    zeltoId: zelto_id,
  }
}

beforeEach(() => setDate(NOON))
afterEach(() => void jest.useRealTimers())

test('who has a visit, lab results and an insurance may start the treatment', async () => {
  const { send, slugs, checkOff, tasks, becomePatient, journey, labResults, treatment } = await apply()
  // The insurance may have been skipped, and is asked for again.
  checkOff('add-your-insurance-information')
  expect(await slugs()).toContain('add-your-insurance-information')
  expect(await tasks()).toMatchObject({
    ic: { enrollment_ops_task_status: 'closed' },
    hp: { enrollment_ops_task_status: 'open' },
    labs: { enrollment_ops_task_status: 'open' },
  })

  const { next } = await send('outside', `/sites/${SCHEDULING_HOST}/bookings`, {
    page: 'zelto-test/provider-visit',
    email: 'applicant@example.com',
    time: new Date(NOON + 86_400_000).toISOString(),
  })
  expect(await send('outside', next)).toContain('You are scheduled')
  const { collection } = await send('portal', '/api/v1/scheduled_intake_calls?event_type=cic')
  expect(next.split('/invitees/')[1]).toBe(collection[0].uri.split('/scheduled_events/')[1])
  expect((await tasks()).hp.visit.hp_visit_task_status).toBe('scheduled')

  checkOff('start-your-labwork')
  await tasks()
  expect(labResults()).toBe(0)
  setDate(NOON + 60_000)
  expect(await tasks()).toMatchObject({
    hp: { enrollment_ops_task_status: 'closed', visit: { hp_visit_task_status: 'completed' } },
    labs: { enrollment_ops_task_status: 'closed' },
  })
  setDate(NOON + 80_000)
  expect(await slugs()).not.toContain('start-your-treatment')
  await send('portal', INSURANCE, { member_id: 'A1', insurance_carrier: 'Example Health' })
  expect(await slugs()).toContain('start-your-treatment')

  await becomePatient()
  expect([await slugs(), (await journey()).seriesList.length, labResults()]).toEqual([[], 1, 1])
  setDate(NOON + 7 * 86_400_000)
  expect(await treatment()).toEqual({
    days: [8, 8],
    baseline: 8.2,
    provider: 'Dr. Sam Ellis',
    shipments: [{ shippedDate: '2026-03-02', items: expect.arrayContaining([{ title: 'Zelto meter' }]) }],
  })
})

test('whoever checks off the visit to a provider without booking one is asked again', async () => {
  const { send, slugs, checkOff, zeltoId } = await apply()
  // The insurance comes first.
  expect(await slugs()).not.toContain(VISIT)
  await send('portal', INSURANCE, { member_id: 'A1', insurance_carrier: 'Example Health' })
  expect(await slugs()).toContain(VISIT)
  checkOff(VISIT)
  expect(await slugs()).toContain(VISIT)
  const time = new Date(NOON).toISOString()
  await send('outside', '/sites/calendar.zelto.example/ZeltoCalEvent', { zgid: zeltoId, time })
  expect(await slugs()).not.toContain(VISIT)
})

test('the calendar shows a visit that is booked, and lets the person give it up', async () => {
  const { send, tasks, zeltoId } = await apply()
  const page = `/sites/calendar.zelto.example/ZeltoCalEvent?zgid=${zeltoId}&type=initial-visit`
  await send('outside', page, { zgid: zeltoId, time: new Date(NOON).toISOString() })
  expect(await send('outside', page)).toContain('Cancel')
  await send('outside', page, { zgid: zeltoId, cancel: true })
  expect((await tasks()).hp.visit.hp_visit_task_status).toBe('canceled')
})
