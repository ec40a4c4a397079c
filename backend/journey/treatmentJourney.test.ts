import { getAllActions } from '@zelto/experiences/actions/getAllActions'
import { setReportSink } from '@zelto/platform/crashReporter'
import { registerComponents } from '@zelto/platform/navigation'
import { shellState } from '@zelto/platform/navigation/shellState'
import { storage } from '@zelto/platform/storage'
import { login } from '../../app/actions/session/login'
import { ifFinalActionInStageCongratulate, updateTreatmentJourney } from '../../app/actions/treatmentJourney'
import { graphqlClientOf } from '../../app/api/graphqlLink'
import { dismissAddGlucoseModal, navigateToAddGlucoseModal } from '../../app/navigation/modals'
import {
  ADD_GLUCOSE_NAME,
  TREATMENT_JOURNEY_MODAL_ID,
  TREATMENT_JOURNEY_MODAL_NAME,
} from '../../app/navigation/screenIds'
import { connectApp } from '../connectApp'
import { findPersonByEmail } from '../people'
import { SAMPLE_PASSWORD } from '../samplePeople'

const STAGES_KEY = 'treatment-journey-stages'
const VERSION_KEY = 'treatment-journey-constant'
const FRESH_MS = 302_400_000

const reports = jest.fn()
setReportSink(reports)

const start = async (email = 'reversal@example.com') => {
  const { store, context, calls } = connectApp()
  await store.dispatch(login(email, SAMPLE_PASSWORD))
  const { auth, config } = store.getState()
  const client = graphqlClientOf(auth.token, config.websiteURL)
  const entries = await getAllActions(findPersonByEmail(context.people, email)!.zeltoId, client)
  const journey = () => store.getState().treatmentJourney
  /** Gives the number of requests. */
  const update = async (given?: typeof entries) => {
    await client.cache.reset()
    calls.received = []
    await store.dispatch(updateTreatmentJourney(given))
    return calls.received.length
  }
  reports.mockClear()
  return { store, calls, entries, journey, update }
}

beforeEach(() => Promise.all([storage.removeItem(STAGES_KEY), storage.removeItem(VERSION_KEY)]))

test.each([
  ['a fresh copy', { lastFetched: 1 - FRESH_MS }, '1', 0],
  ['an old copy', { lastFetched: -FRESH_MS }, '1', 2],
  ['a copy in the language of somebody else', { lastFetched: 0, language: 'es' }, '1', 2],
  ['a copy of another version', { lastFetched: 0 }, '2', 2],
  ['a copy that cannot be read', undefined, '1', 2],
])('with %s', async (_name, copy, version, requests) => {
  const { update, journey } = await start()
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now())
  const record =
    copy && JSON.stringify({ language: '', ...copy, lastFetched: Date.now() + copy.lastFetched, stages: [] })
  await storage.setItem(STAGES_KEY, record ?? '{"lastFetched":')
  await storage.setItem(VERSION_KEY, version)
  expect(await update()).toBe(requests)
  expect(journey().fetchState).toBe('COMPLETE')
  expect(journey().stageList).toHaveLength(requests ? 7 : 0)
  // What was loaded is kept.
  expect(await update()).toBe(0)
  now.mockRestore()
})

test('the last step of a stage opens the journey, which congratulates until the progress is loaded again', async () => {
  registerComponents({ [TREATMENT_JOURNEY_MODAL_NAME]: () => null, [ADD_GLUCOSE_NAME]: () => null })
  const { store, entries, journey, update } = await start()
  await update(entries)
  expect(await storage.getItem(STAGES_KEY)).not.toContain('endDate')
  const steps = entries.flatMap(({ actionSeries }) => actionSeries?.actions ?? [])
  const complete = (id: string) => store.dispatch(ifFinalActionInStageCongratulate(id))
  complete(steps[0]!.id)
  expect(journey().isCongratulating).toBe(false)
  // The congratulation doesn't cover a form that was opened meanwhile.
  await navigateToAddGlucoseModal()
  complete(steps.at(-1)!.id)
  expect(journey().isCongratulating).toBe(false)
  await dismissAddGlucoseModal()
  complete(steps.at(-1)!.id)
  expect(journey().isCongratulating).toBe(true)
  const [modal] = shellState.get().modals
  expect(modal).toMatchObject({ children: [{ id: TREATMENT_JOURNEY_MODAL_ID }] })
  // The one that is open is enough, also later than a second press could come.
  await new Promise(resolve => setTimeout(resolve, 300))
  complete(steps.at(-1)!.id)
  expect(shellState.get().modals).toEqual([modal])
  await update()
  expect(journey().isCongratulating).toBe(false)
})

test('a load is tried twice, and its failure keeps the stages', async () => {
  const { calls, entries, journey, update } = await start()
  const fail = (times: number) =>
    calls.faults.push({ path: '/graphql', operation: 'GetJourneysContent', status: 503, times })
  fail(1)
  expect(await update(entries)).toBe(4)
  expect(reports).not.toHaveBeenCalled()
  const { stageList } = journey()
  expect(stageList).toHaveLength(7)

  await storage.removeItem(STAGES_KEY)
  fail(2)
  await update()
  expect(journey()).toMatchObject({ fetchState: 'ERROR', stageList })
  expect(reports.mock.calls).toMatchObject([[{ message: 'Treatment Journey Fetch failed' }, {}]])
  await update()
  expect(journey().fetchState).toBe('COMPLETE')
})
