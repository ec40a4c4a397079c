/*
 * Renders `Interpose` with empty and visible children and compares the resulting tree.
 */
import { render } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Interpose } from './Interpose'

test('a separator stands only between what is shown, be it a text, and no view is around them', () => {
  // Of these five children, null and false drop out, which leaves three with two separators.
  const line = (
    <Interpose with={<Text>,</Text>}>
      {null}
      One
      {2}
      {false}
      <Text>Three</Text>
    </Interpose>
  )
  const separator = { type: 'Text', children: [','] }
  expect(render(line).toJSON()).toMatchObject([
    'One',
    separator,
    '2',
    separator,
    { type: 'Text', children: ['Three'] },
  ])
})
