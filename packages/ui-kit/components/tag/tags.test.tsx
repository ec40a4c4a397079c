/*
 * Renders two tags whose state `useInteractiveTagList` holds, and checks through their
 * accessibility labels that pressing one leaves the other as it was.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { IntlProvider } from 'react-intl'
import { InteractiveTagList } from './tagLists'
import { useInteractiveTagList } from './useInteractiveTagList'

const Tags = () => (
  <InteractiveTagList
    tags={useInteractiveTagList([
      { id: 'fish', text: 'Fish', isActive: true },
      { id: 'eggs', text: 'Eggs' },
    ])}
  />
)

test('a press switches one tag on and off', () => {
  render(<Tags />, { wrapper: ({ children }) => <IntlProvider locale="en">{children}</IntlProvider> })
  // A label names what the next press does, so an active tag reads "Deactivate".
  const labels = () => screen.getAllByRole('button').map(tag => tag.props.accessibilityLabel)
  expect(labels()).toEqual(['Deactivate fish', 'Activate eggs'])
  // Eggs starts without `isActive`; negating undefined gives true, and the second press gives
  // false.
  fireEvent.press(screen.getByText('Eggs'))
  expect(labels()).toEqual(['Deactivate fish', 'Deactivate eggs'])
  fireEvent.press(screen.getByText('Eggs'))
  expect(labels()).toEqual(['Deactivate fish', 'Activate eggs'])
})
