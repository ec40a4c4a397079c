/*
 * Renders `ErrorOverlay` inside the theme context and follows one overlay through three sets of
 * props: no refresh, a refresh on offer, and a refresh under way.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import ErrorOverlay from './ErrorOverlay'

test('support can always be contacted, and "Try Again" is there only for a caller that can refresh', () => {
  const onRefresh = jest.fn()
  const overlay = (props: Parameters<typeof ErrorOverlay>[0]) => (
    <ZeltoContext theme={designTokens.base}>
      <ErrorOverlay {...props} />
    </ZeltoContext>
  )
  const { rerender } = render(overlay({}))
  expect(screen.queryByText('Try Again')).toBeNull()
  expect(screen.getByText('Contact Support')).toBeTruthy()

  rerender(overlay({ onRefresh }))
  fireEvent.press(screen.getByText('Try Again'))
  expect(onRefresh).toHaveBeenCalledTimes(1)
  // While refreshing, the button stays but its label gives way to a loading state, so a search by
  // text finds nothing.
  rerender(overlay({ onRefresh, isRefreshing: true }))
  expect(screen.queryByText('Try Again')).toBeNull()
})
