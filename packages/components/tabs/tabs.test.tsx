/*
 * Drives `NavBar` through presses, rerenders and simulated scroll events. The first tests check
 * who decides on the selected tab: the person, the owner or the fallback to the first tab. The
 * others feed widths and offsets to the `ScrollView` by hand, because no real layout happens here,
 * and then look at the arrows.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { ScrollView } from 'react-native'
import { ZeltoContext } from '../context/ZeltoContext'
import { NavBar, type NavBarProps } from './NavBar'

const onChangeTab = jest.fn()
/**
 * Returns an element instead of rendering it, so that `rerender` can pass other props to the same
 * mounted bar and keep its state.
 */
const navBar = (props: Partial<NavBarProps> = {}) => (
  <ZeltoContext theme={designTokens.base} locale="es">
    <NavBar
      navItems={[messages.today, { message: messages.accessibilityInputLabel, values: { label: 'A' } }]}
      onChangeTab={onChangeTab}
      {...props}
    />
  </ZeltoContext>
)
const selected = () => screen.queryAllByRole('tab', { selected: true }).map(tab => tab.props.tabIndex)
const tab = (name: string) => screen.getByRole('tab', { name })

test('a press selects a tab until the owner selects another one', () => {
  const { rerender } = render(navBar())
  expect(tab('Hoy')).toBeSelected()
  fireEvent.press(tab('Campo de A'))
  // The handler gets the id of the message, not the label, and the first render must not call it.
  expect(onChangeTab.mock.calls).toEqual([['accessibilityInputLabel']])
  expect(tab('Campo de A')).toBeSelected()
  expect(tab('Hoy')).not.toBeSelected()

  rerender(navBar({ initialSelectedTabId: 'today' }))
  expect(tab('Hoy')).toBeSelected()
  fireEvent.press(tab('Campo de A'))
  // The same tabs in a new list.
  rerender(navBar({ initialSelectedTabId: 'today' }))
  expect(tab('Campo de A')).toBeSelected()
  // An id from the owner that matches no tab leaves none selected, instead of falling back to the
  // first.
  rerender(navBar({ initialSelectedTabId: 'unknown' }))
  expect(selected()).toEqual([])
})

test('without a choice by the owner, the first tab replaces a selected one that is removed', () => {
  const { rerender } = render(navBar())
  fireEvent.press(tab('Campo de A'))
  rerender(navBar({ navItems: [messages.today, messages.done] }))
  expect(tab('Hoy')).toBeSelected()
})

test('arrows stand beside tabs that do not fit, and rest at the ends', () => {
  render(navBar())
  const list = screen.UNSAFE_getByType(ScrollView)
  // The arrows depend on both widths, so each measurement sends the content and the visible one.
  const measure = (content: number) => {
    fireEvent(list, 'contentSizeChange', content, 40)
    fireEvent(list, 'layout', { nativeEvent: { layout: { width: 200 } } })
  }
  const resting = (x: number) => {
    fireEvent.scroll(list, { nativeEvent: { contentOffset: { x } } })
    return screen.getAllByRole('button', { disabled: true }).map(arrow => arrow.props.accessibilityLabel)
  }
  // Equal widths count as fitting: 200 > 200 is false.
  measure(200)
  expect(screen.queryAllByRole('button')).toEqual([])
  expect(list.props.scrollEnabled).toBe(false)
  measure(300.4)
  expect(resting(0)).toEqual(['Anterior'])
  // The end is reached within one pixel: 100 + 200 >= 300.4 - 1.
  expect(resting(100)).toEqual(['Siguiente'])
})

test('the back arrow also returns to the first tab after scrolling by hand', () => {
  render(navBar())
  const list = screen.UNSAFE_getByType(ScrollView)
  const scrollTo = jest.spyOn(list.instance, 'scrollTo')
  // Without a layout event the visible width stays 0, so 300 is enough to show the arrows.
  fireEvent(list, 'contentSizeChange', 300, 40)
  fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 100 } } })
  // Forgets earlier scrolls, so that just the press can satisfy the expectation.
  scrollTo.mockClear()
  fireEvent.press(screen.getByRole('button', { name: 'Anterior' }))
  expect(scrollTo).toHaveBeenCalledWith(expect.objectContaining({ x: 0 }))
})
