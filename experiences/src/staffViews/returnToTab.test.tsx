import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { type RestClient } from '@zelto/components/context/clients'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { controlAppState } from '@zelto/platform/appState/testing'
import { designTokens } from '@zelto/tokens/designTokens'
import { GraphQLProvider } from '@zelto/utils/graphql'
import { createGraphQLClient } from '@zelto/utils/graphqlClient'
import { InnerPatientLabResults } from '../labResults/PatientLabResults'
import { UniversalPatientHeader } from '../patientHeader/UniversalPatientHeader'
import { PatientOverview } from '../patientOverview/PatientOverview'
import { useReturnToTab } from './useReturnToTab'

afterEach(() => void jest.useRealTimers())

/** Seven reports. The first page of their table shows the newest and four others, the second the newest and the last two. */
const reportsWith = (newestA1c: string) =>
  [newestA1c, '2.0', '3.0', '4.0', '5.0', '6.0', '7.0'].map((valueString, index) => ({
    id: `report ${index}`,
    effectiveDateTime: `2026-02-0${9 - index}`,
    result: [{ id: `panel ${index}`, related: [{ code: { coding: [{ code: '4548-4' }] }, valueString }] }],
  }))

test('a patient’s page loads again only at a return to the tab, and all that it shows stays until then', async () => {
  // In the evening of staff in Los Angeles, a patient in New York already has the next day.
  jest.useFakeTimers({ now: new Date('2026-03-01T22:00:00-08:00') })
  const pass = (ms = 100) => act(() => jest.advanceTimersByTimeAsync(ms))
  Object.defineProperty(globalThis, 'location', { value: { href: '' }, configurable: true })
  const become = controlAppState()
  const returnToTab = () => act(() => ['background', 'active'].forEach(state => become(state as 'active')))

  /** What the patient has measured last: the glucose, and for this test also a part of the name and of the A1c. */
  let latest = 112
  let isOnline = true
  const answerLater = async <Answer,>(answer: Answer) => {
    const hasLine = isOnline
    await new Promise(resolve => setTimeout(resolve, 50))
    if (!hasLine) throw new Error('No line')
    return answer
  }
  const ends: string[] = []
  const gqlClient = createGraphQLClient('/graphql', {}, (_url, init) => {
    const { variables, query } = JSON.parse(String(init!.body))
    if (variables.end) ends.push(variables.end)
    const user = {
      // All fields of the query: the client takes no record without one.
      ...Object.fromEntries([...query.matchAll(/^ {4}(\w+)/gm)].map(([, field]) => [field, null])),
      __typename: 'User',
      id: variables.id,
      firstName: `Patient ${variables.id} with ${latest}`,
      glucoseObservations: [{ effective: '2026-03-02T06:00:00Z', value: { value: latest } }],
    }
    return answerLater(Response.json({ data: { user, patient: null } }))
  })
  const client = { get: () => answerLater(reportsWith(`${latest}.5`)) } as unknown as RestClient
  const pageOf = (id: string) => (
    <GraphQLProvider client={gqlClient}>
      <ZeltoContext theme={designTokens.base}>
        <UniversalPatientHeader id={id} supUrl="" onRender={() => {}} />
        <PatientOverview id={id} />
        <InnerPatientLabResults client={client} zeltoId={id} loadingIndicator={<></>} />
      </ZeltoContext>
    </GraphQLProvider>
  )
  const expectShown = (id: string, value: number, { errors = 0 } = {}) => {
    expect(screen.getByText(`Patient ${id} with ${value}`)).toBeTruthy()
    expect(screen.getAllByText(`${value} mg/dL`)).toBeTruthy()
    expect(screen.getByText(`${value}.5`)).toBeTruthy()
    expect(screen.queryAllByText(/out of date/)).toHaveLength(errors)
  }

  const { rerender } = render(pageOf('1'))
  await pass()
  expectShown('1', 112)
  expect(ends.splice(0)).toEqual(['2026-03-02 23:59:59', '2026-03-02 23:59:59'])
  fireEvent.press(screen.getByRole('button', { name: 'Next' }))

  latest = 48
  await pass(10 * 60 * 60 * 1000)
  expect(ends).toEqual([])
  returnToTab()
  await pass(10)
  expectShown('1', 112)
  await pass()
  expectShown('1', 48)
  expect(ends).toEqual(['2026-03-03 23:59:59', '2026-03-03 23:59:59'])

  latest = 250
  isOnline = false
  await pass(24 * 60 * 60 * 1000)
  returnToTab()
  await pass()
  expectShown('1', 48, { errors: 3 })
  isOnline = true
  for (const button of screen.getAllByRole('button', { name: 'Try Again' })) fireEvent.press(button)
  await pass()
  expectShown('1', 250)
  // The table still shows its second page.
  expect(screen.getByText('7.0')).toBeTruthy()

  // The answer about one patient comes when staff have already opened the next.
  returnToTab()
  await pass(10)
  rerender(pageOf('2'))
  await pass(45)
  expect(screen.queryByText(/250/)).toBeNull()
  await pass()
  expectShown('2', 250)
})

test('a press into a page that was on show all the time counts as a return, but at most once a minute', () => {
  jest.useFakeTimers()
  const become = controlAppState()
  const windowEvents = new EventTarget()
  Object.assign(globalThis, { addEventListener: windowEvents.addEventListener.bind(windowEvents) })
  const focusAfter = (ms: number) => {
    jest.advanceTimersByTime(ms)
    windowEvents.dispatchEvent(new Event('focus'))
  }
  const listener = jest.fn()
  renderHook(() => useReturnToTab(listener))
  focusAfter(30_000)
  focusAfter(4 * 60 * 60 * 1000)
  // Staff type into the page.
  for (let press = 0; press < 5; press++) {
    jest.advanceTimersByTime(1500)
    windowEvents.dispatchEvent(new Event('keydown'))
  }
  expect(listener).toHaveBeenCalledTimes(0)
  // This one follows a dialog.
  focusAfter(5000)
  jest.advanceTimersByTime(5000)
  expect(listener).toHaveBeenCalledTimes(1)

  // Another tab is opened and left by keys. The focus comes before the page is on show.
  become('background')
  focusAfter(90_000)
  become('active')
  jest.advanceTimersByTime(5000)
  expect(listener).toHaveBeenCalledTimes(2)
  // The window is minimized.
  become('background')
  focusAfter(90_000)
  jest.advanceTimersByTime(5000)
  expect(listener).toHaveBeenCalledTimes(2)
})
