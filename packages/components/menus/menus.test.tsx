/*
 * Checks where popovers are placed and when a tooltip reacts to a press. The placement test passes
 * plain numbers to the style function, while the tooltip test renders real components inside a
 * theme.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { getPageScroll } from '@zelto/platform/elementRect'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { type ComponentProps } from 'react'
import { Text } from 'react-native'
import { ZeltoContext } from '../context/ZeltoContext'
import { getStylesFromTargetElementRect } from './getStylesFromTargetElementRect'
import { Tooltip } from './Tooltip'

jest.mock('@zelto/platform/elementRect', () => ({
  getElementRect: () => undefined,
  getPageScroll: jest.fn(() => ({ x: 0, y: 0 })),
}))

test('a popover touches the middle of one side of its target, wherever the page is scrolled to', () => {
  const target = { left: 100, top: 50, right: 140, bottom: 70, width: 40, height: 20 }
  const placesOf = (offsets?: { left: number; top: number }) =>
    (['below', 'above', 'left', 'right'] as const).map(position => {
      const { left, top } = getStylesFromTargetElementRect(target, position, 200, undefined, offsets)
      return `${left} ${top}`
    })
  // All four results fit a popover 200 wide and 60 high. Below, left is the target's centre 120
  // minus 100, and top is its bottom edge 70. Above, top is 50 - 60 = -10.
  expect(placesOf()).toEqual(['20px 70px', '20px -10px', '-100px 30px', '140px 30px'])
  jest.mocked(getPageScroll).mockReturnValue({ x: 0, y: 300 })
  // Scrolling adds 300 to each top, and the offsets are subtracted: below, 20 - 10 = 10 and 70 +
  // 300 - 10 = 360.
  expect(placesOf({ left: 10, top: 10 })).toEqual(['10px 360px', '10px 280px', '-110px 320px', '130px 320px'])
})

test('a press shows what a tooltip says, unless it opens under a pointer', () => {
  const show = (props: Partial<ComponentProps<typeof Tooltip>>) =>
    render(
      <ZeltoContext theme={designTokens.base}>
        <Tooltip popoverContent={messages.required} popoverWidth={100} {...props} />
      </ZeltoContext>,
    )
  show({})
  fireEvent.press(screen.getByRole('button'))
  expect(screen.queryByText('Required')).toBeNull()
  // Each `show` renders another tree, and `screen` follows the latest, so `getByRole` still finds
  // a single button.
  show({ hoverable: false })
  fireEvent.press(screen.getByRole('button'))
  expect(screen.getByTestId('tooltip-popover')).toHaveTextContent('Required')
  show({ hoverable: false, popoverContent: <Text>Own</Text> })
  fireEvent.press(screen.getByRole('button'))
  expect(screen.getByText('Own')).toBeTruthy()
  expect(screen.queryByTestId('tooltip-popover')).toBeNull()
})
