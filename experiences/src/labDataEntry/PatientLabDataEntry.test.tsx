/*
 * Checks what the lab data form keeps and shows when staff move from patient to patient, and how
 * its notices and its loading state behave. `formOf` renders the same tree with another patient's
 * id, so what was typed or reported before would stay unless the form itself deals with the
 * change.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type RestClient } from '@zelto/components/context/clients'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { GraphQLProvider } from '@zelto/utils/graphql'
import { createGraphQLClient } from '@zelto/utils/graphqlClient'
import { PatientLabDataEntry } from './PatientLabDataEntry'

/**
 * The promise never settles, so queries stay in their loading state for the whole test.
 */
const unanswered = createGraphQLClient('/graphql', {}, () => new Promise(() => {}))
const loading = { get: () => new Promise(() => {}) } as unknown as RestClient
const formOf = (zeltoId: string, currentView = 'create', client = loading) => (
  <GraphQLProvider client={unanswered}>
    <ZeltoContext theme={designTokens.base} client={client} zeltoId={zeltoId}>
      <PatientLabDataEntry currentView={currentView} setCurrentView={() => {}} />
    </ZeltoContext>
  </GraphQLProvider>
)

test('what was typed for one patient doesn’t stand in the form of the next', () => {
  const { rerender } = render(formOf('z1'))
  const day = () => screen.getByLabelText('Collection Date')
  fireEvent.changeText(day(), '03/01/2026')
  expect(day()).toHaveDisplayValue('03/01/2026')
  rerender(formOf('z2'))
  expect(day()).toHaveDisplayValue('')
})

test('a save that fails after staff have opened the next patient says so there, and no longer beside a third', async () => {
  // `post` puts the `reject` of its promise here, so the test decides when the save fails: after
  // the second patient has been opened.
  let fail = () => {}
  const post = () => new Promise((_resolve, reject) => (fail = () => reject({ status: 503 })))
  const client = { ...loading, post } as unknown as RestClient
  const { rerender } = render(formOf('z1', 'create', client))
  fireEvent.changeText(screen.getByLabelText('Collection Date'), '03/01/2026')
  fireEvent.press(screen.getByRole('checkbox', { name: 'A1C' }))
  fireEvent.changeText(screen.getByLabelText('HbA1c'), '6.5')
  // The async `act` lets pending promises run, so that `post` has been called before the patient
  // changes.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Save' })))
  rerender(formOf('z2', 'create', client))
  await act(async () => fail())
  expect(screen.getByText('Unable to save lab result')).toBeTruthy()
  // The notice names z1 although z2 is open, as staff could otherwise take the error for one of
  // z2.
  expect(screen.getByText('Patient z1, Error: 503')).toBeTruthy()
  rerender(formOf('z3', 'create', client))
  expect(screen.queryByText('Unable to save lab result')).toBeNull()
})

test('while results are loaded, nobody reads that there are none', () => {
  render(formOf('z1', 'index'))
  expect(screen.getByText('Lab Results')).toBeTruthy()
  expect(screen.queryByText('No lab results available')).toBeNull()
})

test('each notice stands its two seconds, also if the one before is still there', () => {
  jest.useFakeTimers()
  render(formOf('z1'))
  fireEvent.press(screen.getByRole('checkbox', { name: 'A1C' }))
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  save()
  // The second save comes at 1500 ms. The loop then goes on to 2100 ms, when the first notice's
  // time is over, and to 3200 ms, which is only 1700 ms after the second save. Two separate steps
  // let React render in between, so that timers started by that render run too.
  pass(1500)
  save()
  // Without the second save, the message would slide out and disappear in this time.
  for (const ms of [600, 1100]) pass(ms)
  expect(screen.getByText(/^Error/)).toBeTruthy()
  jest.useRealTimers()
})
