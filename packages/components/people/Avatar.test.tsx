/*
 * Renders an avatar whose picture fails to load, then one without any props, and checks the text
 * that is left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { ZeltoContext } from '../context/ZeltoContext'
import { Avatar } from './Avatar'

test('initials take the place of a picture that is missing or broken', () => {
  const show = (props: React.ComponentProps<typeof Avatar>) =>
    render(
      <ZeltoContext theme={designTokens.base}>
        <Avatar {...props} />
      </ZeltoContext>,
    )
  const onError = jest.fn()
  // The leading and the doubled space check that gaps between words add no letters.
  show({ username: ' alpha  beta gamma', imageUrl: 'https://pictures.example.com/a.png', onError })
  fireEvent(screen.getByRole('image'), 'error', {})
  expect(screen.getByText('ABG')).toBeTruthy()
  expect(onError).toHaveBeenCalledTimes(1)
  // Without a name there are no initials, so the circle stays empty.
  show({})
  expect(screen.queryByText(/./)).toBeNull()
})
