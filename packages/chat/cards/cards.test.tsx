/*
 * Types into two fields under one provider and reads the shared answers back as JSON, to show that
 * a change of one field leaves the other alone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { IntlProvider } from 'react-intl'
import { Text } from 'react-native'
import { ResponseDataProvider, useResponseData } from './ResponseData'
import { TextInput } from './TextInput'

const Typed = () => <Text testID="typed">{JSON.stringify(useResponseData().data)}</Text>

test('a card keeps the text of each of its fields', () => {
  render(
    <IntlProvider locale="en">
      <ResponseDataProvider>
        <TextInput id="meal" placeholder="Meal" />
        <TextInput id="mood" placeholder="Mood" />
        <Typed />
      </ResponseDataProvider>
    </IntlProvider>,
  )
  // Meal is typed twice, with Mood in between: "Eggs" replaces "Soup", but the key keeps its first
  // place, so the JSON still begins with `meal`.
  for (const [field, text] of [
    ['Meal', 'Soup'],
    ['Mood', 'Good'],
    ['Meal', 'Eggs'],
  ] as const)
    fireEvent.changeText(screen.getByPlaceholderText(field), text)
  expect(screen.getByTestId('typed')).toHaveTextContent('{"meal":"Eggs","mood":"Good"}')
})
