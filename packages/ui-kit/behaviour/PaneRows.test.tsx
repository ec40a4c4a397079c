import { fireEvent, render, screen } from '@testing-library/react-native'
import { ScrollView, Text } from 'react-native'
import { PaneRows } from './PaneRows'

test('a pane draws more rows if its first ones leave nothing to scroll', () => {
  const rows = Array.from({ length: 30 }, (_, index) => `Row ${index}`)
  render(<PaneRows rows={rows} maxHeight={300} render={row => <Text key={row}>{row}</Text>} />)
  const pane = screen.UNSAFE_getByType(ScrollView)
  fireEvent(pane, 'contentSizeChange', 200, 301)
  expect(screen.queryByText('Row 29')).toBeNull()
  fireEvent(pane, 'contentSizeChange', 200, 240)
  expect(screen.getByText('Row 29')).toBeTruthy()
})
