/*
 * Checks the two buttons of the error overlay: support is reached through the bound router, and a
 * retry is offered only with `onRefresh` and while none is running.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { bindRouter } from '../navigation/router'
import ErrorOverlay from './ErrorOverlay'

test('the way to support is always open, and a new try only where there can be one', () => {
  const navigate = jest.fn()
  const onRefresh = jest.fn()
  bindRouter(navigate)
  const overlay = (props: Parameters<typeof ErrorOverlay>[0]) => (
    <ZeltoContext theme={designTokens.base}>
      <ErrorOverlay {...props} />
    </ZeltoContext>
  )
  const { rerender } = render(overlay({}))
  expect(screen.queryByText('Try Again')).toBeNull()
  fireEvent.press(screen.getByText('Contact Support'))
  // Comparing all calls also proves that one press navigates just once.
  expect(navigate.mock.calls).toEqual([[{ id: '/contact_support' }]])

  rerender(overlay({ onRefresh }))
  fireEvent.press(screen.getByText('Try Again'))
  expect(onRefresh).toHaveBeenCalledTimes(1)
  // `onRefresh` stays set here, so only `isRefreshing` can hide the button.
  rerender(overlay({ onRefresh, isRefreshing: true }))
  expect(screen.queryByText('Try Again')).toBeNull()
})
