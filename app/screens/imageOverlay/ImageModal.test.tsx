/*
 * Checks that a press on the photo or on the button asks for the overlay to be dismissed, and that
 * a rejected dismissal does no harm. The wait is needed because the dismissal follows the closing
 * animation.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import * as overlays from '../../navigation/overlays'
import { renderScreen } from '../../testing/renderScreen'
import ImageModal from './ImageModal'

test.each([
  ['the photo', () => screen.getByRole('image', { name: 'Photo' })],
  ['the button', () => screen.getByRole('button', { name: 'Close' })],
])('%s closes it, also if the back button was faster', async (_, target) => {
  const dismiss = jest.spyOn(overlays, 'dismissImageModalOverlay').mockRejectedValue(new Error('not found'))
  renderScreen(<ImageModal uri="https://www.example.com/meal.jpg" />)
  fireEvent.press(target())
  await waitFor(() => expect(dismiss).toHaveBeenCalledTimes(1))
  dismiss.mockRestore()
})
