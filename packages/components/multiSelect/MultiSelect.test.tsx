/*
 * Runs the whole `MultiSelect` through focus, typing and presses, with fake timers in place of its
 * 200 ms debounce. The helpers read the screen afresh at each call, so they can be compared before
 * and after a step.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { ZeltoContext } from '../context/ZeltoContext'
import { MultiSelect } from './MultiSelect'

/**
 * The ids are the array indexes, so Tomato has the id 0, which also covers an id that is falsy.
 */
const [tomato, mango, melon] = ['Tomato', 'Mango', 'Melon'].map((labelMessage, id) => ({ id, labelMessage }))
const ITEMS = [tomato!, mango!, melon!]

const onChange = jest.fn()
const multiSelect = (props: Partial<Parameters<typeof MultiSelect>[0]> = {}) => (
  <ZeltoContext theme={designTokens.base}>
    <MultiSelect listItems={ITEMS} onChange={onChange} placeholderText="Food" {...props} />
  </ZeltoContext>
)
const field = () => screen.getByTestId('search-reaction-input')
/**
 * `act` applies the state updates that the timers set off before the next expectation reads the
 * screen.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
/**
 * Empty while the list is closed, because only its rows have the checkbox role.
 */
const rows = () => screen.queryAllByRole('checkbox').map(row => row.props.accessibilityLabel)
const chips = () => screen.queryAllByLabelText(/^Remove/).map(button => button.props.accessibilityLabel)
/**
 * Reads the latest report only, and throws if `onChange` hasn't been called in this test.
 */
const reported = () => onChange.mock.lastCall![0].map((item: typeof tomato) => item!.labelMessage)

beforeEach(() => {
  jest.useFakeTimers()
  onChange.mockClear()
})
afterEach(() => jest.useRealTimers())

test('the list opens with the focus, and stays when the focus only leaves for a moment', () => {
  render(multiSelect())
  fireEvent(field(), 'focus')
  // One millisecond short of the debounce, so the next `wait(1)` pins the limit at exactly 200.
  wait(199)
  expect(rows()).toEqual([])
  wait(1)
  expect(rows()).toEqual(['Tomato', 'Mango', 'Melon'])
  fireEvent(field(), 'blur')
  wait(150)
  fireEvent(field(), 'focus')
  // The focus came back after 150 of the 200 ms, so the pending close must be dropped. Waiting 500
  // shows that it doesn't just come late.
  wait(500)
  expect(rows()).toHaveLength(3)
  fireEvent(field(), 'blur')
  wait(200)
  expect(rows()).toEqual([])
})

test('typing opens a closed list again', () => {
  render(multiSelect())
  fireEvent(field(), 'focus')
  wait(200)
  fireEvent.press(screen.getByTestId('updown-arrows'))
  wait(200)
  expect(rows()).toEqual([])
  // No new focus event is fired here: the change of text alone has to request the list.
  fireEvent.changeText(field(), 'm')
  wait(200)
  expect(rows()).toEqual(['Mango', 'Melon'])
})

test('items are found by how they begin, and reported in the order in which they were selected', () => {
  render(multiSelect({ initialSelectedItems: [melon!] }))
  fireEvent(field(), 'focus')
  wait(200)
  // Compared in lower case, "ma" fits Mango but not Melon. No wait is needed, as filtering isn't
  // debounced.
  fireEvent.changeText(field(), 'mA')
  expect(rows()).toEqual(['Mango'])
  fireEvent.press(screen.getByRole('checkbox', { name: 'Mango' }))
  expect(reported()).toEqual(['Melon', 'Mango'])
  expect(field()).toHaveDisplayValue('')

  fireEvent.changeText(field(), 'm')
  fireEvent.press(screen.getByRole('checkbox', { name: 'Melon', checked: true }))
  expect(reported()).toEqual(['Mango'])
  // Only adding an item clears the text; removing one keeps it.
  expect(field()).toHaveDisplayValue('m')
  fireEvent.press(screen.getByLabelText('Remove Mango'))
  expect(reported()).toEqual([])
  expect(chips()).toEqual([])
})

test('a new initial selection replaces the current one without a report', () => {
  const { rerender } = render(multiSelect({ initialSelectedItems: [melon!] }))
  rerender(multiSelect({ initialSelectedItems: [tomato!, mango!] }))
  expect(chips()).toEqual(['Remove Tomato', 'Remove Mango'])
  // Without the prop the initial items become `undefined`, which counts as a change and empties
  // the selection.
  rerender(multiSelect())
  expect(chips()).toEqual([])
  expect(onChange).not.toHaveBeenCalled()
})

test('a disabled one neither opens nor changes', () => {
  render(multiSelect({ initialSelectedItems: [melon!], disabled: true }))
  fireEvent.press(screen.getByTestId('updown-arrows'))
  fireEvent.press(screen.getByLabelText('Remove Melon'))
  // Gives a list that was wrongly requested the time to open.
  wait(200)
  expect([rows(), chips()]).toEqual([[], ['Remove Melon']])
})
