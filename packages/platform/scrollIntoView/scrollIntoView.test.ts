/*
 * Tests `focusField` and `keepFieldsAboveKeyboard` on plain objects in place of native views.
 * Keyboard events are emitted by hand, the focused input is mocked, and one `scrollTo` mock,
 * shared by all columns and cleared before each test, records the target. The keyboard's position
 * outlasts a test, so each one sets it first.
 */
import { DeviceEventEmitter, TextInput } from 'react-native'
import { focusField, keepFieldsAboveKeyboard } from '.'

const scrollTo = jest.fn()
const focusedInput = jest.spyOn(TextInput.State, 'currentlyFocusedInput')
beforeEach(() => scrollTo.mockClear())

/** What React Native tells of a view: where it is on the screen, and what it lies in. */
const view = (top: number, bottom: number, parentElement?: object) => ({
  parentElement,
  getBoundingClientRect: () => ({ top, bottom }),
  focus: jest.fn(),
})
const scrolling = (bottom: number, horizontal?: boolean) => ({
  ...view(100, bottom),
  scrollTop: 500,
  scrollTo,
  // Having this method is what makes an object count as a scroll view. With `horizontal` undefined
  // it is a vertical one.
  getScrollResponder: () => ({ props: { horizontal } }),
})
/**
 * Reaches from 100 to 800 on the screen, so it is 700 high, and is already scrolled by 500.
 */
const column = scrolling(800)

keepFieldsAboveKeyboard()
const moveKeyboard = (event: 'Show' | 'Hide', screenY: number) =>
  DeviceEventEmitter.emit(`keyboardDid${event}`, { endCoordinates: { screenY } })

// The keyboard's top at 500 leaves 400 of the column visible. In the first case the field ends at
// 600 - 100 = 500, and 500 + 40 - 400 = 140 is hidden, so y is 500 + 140 = 640.
test.each([
  ['of which the first line is in sight', view(480, 600, view(480, 600, column)), 640],
  ['in a column that ends above the keyboard', view(380, 460, scrolling(440)), 560],
  ['that is higher than the column', view(150, 700, column), 550],
  ['of which the phone shows the last lines', view(50, 600, column), undefined],
  ['in sight, but not its error', view(400, 480, column), 520],
  ['in sight with its error', view(400, 460, column), undefined],
  ['of the chat, whose pages lie side by side', view(480, 600, scrolling(800, true)), undefined],
])('the opened keyboard covers no field: one %s', (_, field, y) => {
  focusedInput.mockReturnValue(field as never)
  moveKeyboard('Show', 500)
  expect(scrollTo.mock.calls).toEqual(y === undefined ? [] : [[{ y, animated: true }]])
})

test('a list of choices that is higher than the column begins below its question', () => {
  moveKeyboard('Hide', 844)
  focusField(view(900, 2000, column))
  // The top of the list is then at a quarter of the column's height.
  expect(scrollTo.mock.calls).toEqual([[{ y: 500 + 800 - 700 / 4, animated: true }]])
})

// For "above", the center is at -75 and has to move to 350, a distance of -425, so y is 500 - 425
// = 75.
test.each([
  ['above', 0, 75],
  ['below', 900, 975],
  ['with only its error below', 720, 795],
  ['with its question above', 150, 225],
  ['not at all', 400, undefined],
])(
  'phones give no focus to a choice, so the column scrolls around one that is out of sight: %s',
  (_, top, y) => {
    moveKeyboard('Hide', 844)
    const choice = view(top, top + 50, column)
    focusedInput.mockReturnValue(null as never)
    focusField(choice)
    expect(scrollTo.mock.calls).toEqual(y === undefined ? [] : [[{ y, animated: true }]])
    // To a text field that gets it the phone scrolls by itself, but not to one that has it already.
    choice.focus.mockImplementation(() => void focusedInput.mockReturnValue(choice as never))
    const times = y === undefined ? 0 : 1
    focusField(choice)
    expect(scrollTo).toHaveBeenCalledTimes(times)
    // The choice now has the focus already, so this call scrolls again, unlike the one before.
    focusField(choice)
    expect(scrollTo).toHaveBeenCalledTimes(2 * times)
  },
)
