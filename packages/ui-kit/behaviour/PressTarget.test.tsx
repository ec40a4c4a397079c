/*
 * Checks which role and states `PressTarget` gives to screen readers on iPhones, and which of
 * several quick presses it hears. The press tests share one clock, which `press` moves forward
 * before it sends an event to whichever button is then the first. Once a press has removed its own
 * element, the next one stands in that place, so a hasty second press would hit something else.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { registerComponents, setRoot } from '@zelto/platform/navigation'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { useState } from 'react'
import { PressTarget } from './PressTarget'

// The real `controlRole` has to run, since the first test checks the roles that come out of it.
jest.unmock('@zelto/platform/controlRole')

test('iPhones know a choice, a row of a menu and a tab as buttons, with their states', async () => {
  for (const role of ['checkbox', 'radio', 'menuitem', 'tab'] as const) {
    render(<PressTarget accessibilityRole={role} aria-checked />)
    expect(screen.getByRole('button').props.accessibilityState).toMatchObject({ checked: true })
  }
  render(<PressTarget accessibilityRole="switch" aria-checked />)
  expect(screen.getByRole('switch')).toBeChecked()

  registerComponents({ Page: () => null })
  const stack = { children: [{ component: { name: 'Page' } }], options: { bottomTab: { text: 'History' } } }
  render(<ShellView />)
  await act(async () => void setRoot({ root: { bottomTabs: { children: [{ stack }] } } }))
  expect(screen.getByRole('button', { name: 'History' })).toBeSelected()
})

/**
 * Never set back between tests, so the pause of 1000 at the start of each keeps it clear of the
 * presses before.
 */
let now = 0
/** Presses the first button on the screen, so many milliseconds after the last press. */
const press = (pause: number, nativeEvent: object) => {
  now += pause
  // Phones and browsers write the name of the time in different ways.
  const time = 'detail' in nativeEvent ? { timeStamp: now } : { timestamp: now }
  fireEvent.press(screen.getAllByRole('button')[0]!, { nativeEvent: { ...nativeEvent, ...time } })
}
const touch = { pageX: 100, pageY: 300 }
/**
 * In the case with scrolling `pageY` becomes 900 while `clientY` stays 300: another place on the
 * page, but the same one in the window.
 */
const click = { ...touch, detail: 1, clientX: 100, clientY: 300 }

// The last column counts the names that are gone after two presses: 1 if the second was ignored, 2
// if it was heard.
test.each([
  ['ignores the second half of a double press', touch, touch, 1],
  ['ignores it also somewhat beside the first half', touch, { ...touch, pageY: 315 }, 1],
  ['ignores it also if the page has scrolled in between', click, { ...click, pageY: 900 }, 1],
  ['hears another finger', touch, { ...touch, pageY: 330 }, 2],
  ['hears a key and a screen reader in a browser', click, { ...click, detail: 0 }, 2],
  ['hears a screen reader on a phone', touch, {}, 2],
])('what comes to where a pressed element was %s', (_case, first, second, removed) => {
  // Four names, because up to three are removed and `getAllByRole` throws if it finds no button.
  const Medicines = () => {
    const [names, setNames] = useState(['Aspirin', 'Insulin', 'Metformin', 'Ramipril'])
    const remove = (name: string) => setNames(names.filter(other => other !== name))
    return names.map(name => <PressTarget key={name} aria-label={name} onPress={() => remove(name)} />)
  }
  render(<Medicines />)
  press(1000, first)
  press(300, second)
  expect(screen.getAllByRole('button')).toHaveLength(4 - removed)
  // Half a second after the first press, and not after an ignored one, the next press counts.
  press(200, first)
  expect(screen.getAllByRole('button')).toHaveLength(3 - removed)
})

test('a button that stays hears each press, however fast', () => {
  const onPress = jest.fn()
  // Nothing is removed here, so even presses 100 ms apart at the same place all count.
  render(<PressTarget onPress={onPress} />)
  for (const pause of [1000, 100, 100]) press(pause, touch)
  expect(onPress).toHaveBeenCalledTimes(3)
})
