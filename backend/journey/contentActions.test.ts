import { getAllActions } from '@zelto/experiences/actions/getAllActions'
import { markAction } from '@zelto/experiences/actions/markAction'
import { actionsOf, type SingleAction } from '@zelto/experiences/actions/SingleAction'
import { login } from '../../app/actions/session/login'
import { graphqlClientOf } from '../../app/api/graphqlLink'
import { connectApp } from '../connectApp'
import { findPersonByEmail } from '../people'
import { makePeople, SAMPLE_PASSWORD } from '../samplePeople'
import { assignedSeriesOf } from './assignedActions'

const start = async (email: string) => {
  const { store, context, calls } = connectApp()
  await store.dispatch(login(email, SAMPLE_PASSWORD))
  const { auth, config } = store.getState()
  const client = graphqlClientOf(auth.token, config.websiteURL)
  const { zeltoId } = findPersonByEmail(context.people, email)!
  const loadActions = async () => (await getAllActions(zeltoId, client)).flatMap(actionsOf)
  const mark = (action?: SingleAction) => markAction(zeltoId, action, client, 'Europe/Madrid')
  return { loadActions, mark, calls }
}

test('every sample patient is within the journey: without a course it would count as complete', () => {
  for (const person of makePeople().filter(({ profile }) => profile))
    expect([person.sampleEmail, assignedSeriesOf(person).length]).toEqual([person.sampleEmail, 1])
})

test('a course goes on step by step, and the next course follows it', async () => {
  const { loadActions, mark, calls } = await start('diabetes@example.com')
  const [first, second, third] = await loadActions()
  expect([first, second, third].map(action => !!action!.backendId)).toEqual([true, false, false])

  const { nextBackendId, ...marked } = await mark(first)
  expect(marked).toEqual({ refreshHH: false, justMarkedId: first!.id })
  expect(calls.received.at(-1)!.body).toMatchObject({ variables: { userTimezone: 'Europe/Madrid' } })
  const steps = await loadActions()
  expect(steps.map(({ endDate }) => !!endDate)).toEqual([true, false, false])
  expect(steps[1]!.backendId).toBe(nextBackendId)

  // Loaded before the back end assigned it, so its id has to be asked for.
  expect(await mark(second)).toMatchObject({ refreshHH: true })
  expect((await mark(third)).nextBackendId).toBeUndefined()
  expect((await loadActions()).map(({ contentId }) => contentId)).toEqual(['who-is-who'])
})

test('a questionnaire is not marked, and what fails says so', async () => {
  const { loadActions, mark, calls } = await start('reversal@example.com')
  const actions = await loadActions()
  const questionnaire = actions.find(({ type }) => type === 'questionnaire')!
  calls.received = []
  expect(await mark(questionnaire)).toEqual({ refreshHH: false, justMarkedId: questionnaire.id })
  expect(calls.received).toEqual([])

  await expect(mark()).rejects.toThrow('Error marking action : no action provided')
  const unknown = { ...questionnaire, type: 'checkmark', backendId: 'unknown' }
  await expect(mark(unknown)).rejects.toThrow('Error marking action : the request has failed')
  calls.faults.push({ path: '/graphql', operation: 'GetAllActions', status: 503 })
  await expect(loadActions()).rejects.toThrow('Error retrieving actions')
})
