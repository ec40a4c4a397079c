/*
 * Simulates a rotation for `Pager` with a fake scroll view, which, like a real one, can't scroll
 * past the end of its content.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ScrollView, Text } from 'react-native'
import { Pager } from './Pager'

test('a phone that is turned on its side shows the same page, and no half of the next one', () => {
  jest.useFakeTimers()
  const phone = { width: 390, pagesWidth: 1170, offset: 780 }
  jest.spyOn(ScrollView.prototype, 'scrollTo').mockImplementation(target => {
    const { x = 0 } = target as { x?: number }
    // After the turn, the first jump asks for 1688 but ends at 1170 - 844 = 326, as the pages are
    // still narrow. Only the repeated jump, with 2532 of content, reaches 1688.
    phone.offset = Math.min(x, phone.pagesWidth - phone.width)
  })
  render(
    <Pager page={2} onPageChange={() => {}}>
      {['Daily', 'Past Month', 'All Time'].map(name => (
        <Text key={name}>{name}</Text>
      ))}
    </Pager>,
  )
  phone.width = 844
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', { nativeEvent: { layout: { width: 844 } } })
  // Android runs what is asked of a view before it gives the views inside it their new size.
  phone.pagesWidth = 3 * 844
  act(() => void jest.runAllTimers())
  expect(phone.offset).toBe(2 * 844)
})
