/*
 * Presses tabs and reads which content is drawn. Each tab holds a counter with state of its own,
 * so the text tells both which tab is selected and whether its content was mounted anew.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { IntlProvider } from 'react-intl'
import { Text } from 'react-native'
import { Tabs } from './Tabs'

const Counter = ({ name }: { name: string }) => {
  const [count, setCount] = useState(0)
  return <Text testID="content" onPress={() => setCount(count + 1)}>{`${name} ${count}`}</Text>
}
const ITEMS = ['a', 'b', 'c'].map(value => ({
  value,
  title: `Tab ${value}`,
  children: <Counter name={value} />,
}))
const show = (props: Parameters<typeof Tabs>[0]) =>
  render(
    <IntlProvider locale="en">
      <Tabs {...props} />
    </IntlProvider>,
  )
/**
 * A list, not a single text, so that two contents drawn at once would fail the test.
 */
const content = () => screen.queryAllByTestId('content').map(text => text.props.children)
const select = (value: string) => fireEvent.press(screen.getByLabelText(`Show contents for tab: ${value}`))

test('only the selected tab has its content, and each time a new one', () => {
  show({ items: ITEMS })
  fireEvent.press(screen.getByTestId('content'))
  expect(content()).toEqual(['a 1'])
  select('c')
  expect(content()).toEqual(['c 0'])
  select('a')
  // The 1 from the press above is gone: "a" was unmounted while "c" was selected.
  expect(content()).toEqual(['a 0'])
})

test('a default value that no tab has selects none until one is pressed', () => {
  show({ items: ITEMS, defaultValue: 'x' })
  expect(content()).toEqual([])
  // Off the web a trigger has the role `button`, not `tab`, so this query covers the triggers.
  expect(screen.queryByRole('button', { selected: true })).toBeNull()
  select('b')
  expect(content()).toEqual(['b 0'])
})
