/*
 * Drives the rendered coverage form through typing and reloads, and checks which text wins in the
 * member id field. A rerender with another coverage stands for a reload, as the form takes its
 * stored values from its props. The first test saves through `useSave` and inspects the mutation;
 * the second passes an `onSubmit` whose promise it resolves itself, to decide when the save ends.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { noop } from '@zelto/utils/noop'
import { type Coverage } from '@zelto/wire/insurance'
import { useSave } from '../save/useSave'
import { CoverageInput } from './CoverageInput'

const mockSend = jest.fn(async (_sent: object) => ({}))
// Jest lifts this call above the imports and allows the reference to `mockSend` because of its
// `mock` prefix. The constant is read only when a component renders, after it has been set.
jest.mock('@zelto/utils/graphql', () => ({
  ...jest.requireActual<object>('@zelto/utils/graphql'),
  useMutation: () => [mockSend],
}))

const v = <Value,>(value: Value) => ({ value })

const patient = {
  gender: v(2),
  birthDate: { valueUs: Date.parse('1966-08-30') * 1000 },
  name: [{ use: v(2), given: [v('Taylor')], family: v('Hill') }],
}
/**
 * Each call makes a new object, so a rerender makes the form compare its fields again even if the
 * texts are equal.
 */
const coverageOf = (id: string, memberId: string, groupId: string): Coverage => ({
  id: v(id),
  subscriberId: v(memberId),
  grouping: { group: v(groupId), plan: v('Plan') },
})

/** The form and its save, as on the page of staff. */
const Editor = ({ coverage }: { coverage: Coverage }) => {
  const records = { patient, coverage }
  const { submitCoverageAndPatient } = useSave({
    patientId: 'p1',
    hasStructuredPayers: false,
    records,
    isStale: false,
    reload: async () => records,
    logEvent: noop,
    onFailure: noop,
  })
  return (
    <ZeltoContext theme={designTokens.base}>
      <CoverageInput {...records} onSubmit={typed => submitCoverageAndPatient(typed, noop)} />
    </ZeltoContext>
  )
}

test('a member id that staff type into and take back leaves the new one of a colleague', async () => {
  jest.useFakeTimers()
  const { rerender } = render(<Editor coverage={coverageOf('c1', 'A1', 'G-1')} />)
  const memberId = screen.getByLabelText('Insurance Member Id')
  fireEvent.changeText(memberId, 'A12')
  rerender(<Editor coverage={coverageOf('c1', 'B7', 'G-2')} />)
  expect(memberId.props.value).toBe('A12')
  expect(screen.getByDisplayValue('G-2')).toBeTruthy()

  // "A1" is the text from before the colleague's save, so going back to it undoes the change, and
  // the stored "B7" has to be sent.
  fireEvent.changeText(memberId, 'A1')
  fireEvent.press(screen.getByRole('button'))
  await act(() => jest.advanceTimersByTimeAsync(1000))
  const coverage = expect.objectContaining({ subscriberId: v('B7') })
  expect(mockSend).toHaveBeenCalledWith({ variables: expect.objectContaining({ coverage }) })

  fireEvent.changeText(memberId, 'A12')
  // The id goes from "c1" to "c2", so the form starts over and drops "A12", which was typed about
  // the other coverage.
  rerender(<Editor coverage={coverageOf('c2', 'C3', 'G-3')} />)
  expect(memberId.props.value).toBe('C3')
  jest.useRealTimers()
})

test('a blank that staff type isn’t a change, also if the save has loaded the records before it sent anything', async () => {
  let confirm = (_isStored: boolean) => {}
  const onSubmit = () => new Promise<boolean>(resolve => (confirm = resolve))
  const formOf = (storedId: string) => (
    <ZeltoContext theme={designTokens.base}>
      <CoverageInput patient={patient} coverage={coverageOf('c1', storedId, 'G-1')} onSubmit={onSubmit} />
    </ZeltoContext>
  )
  const { rerender } = render(formOf('A1'))
  const memberId = screen.getByLabelText('Insurance Member Id')
  fireEvent.changeText(memberId, 'A1 ')
  rerender(formOf('A1'))
  // Another word may follow.
  expect(memberId.props.value).toBe('A1 ')

  fireEvent.changeText(memberId, 'A2 ')
  fireEvent.press(screen.getByRole('button'))
  // Lets the form validate and call `onSubmit`. Before that, `confirm` is still the empty
  // function, and calling it would resolve nothing.
  await act(async () => {})
  rerender(formOf('A1'))
  await act(async () => confirm(true))
  // After the confirmation, "A2 " no longer counts as an unsaved change, so the field follows the
  // store to "A2" and on to "B7".
  for (const storedId of ['A2', 'B7']) rerender(formOf(storedId))
  expect(memberId.props.value).toBe('B7')
})
