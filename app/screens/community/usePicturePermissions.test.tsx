/*
 * Renders the hook in a made-up tab whose visibility is switched by hand, and counts the requests
 * for permission. Both platforms go through the same steps: rendered while hidden, opened, left
 * and opened again.
 */
import { act, render } from '@testing-library/react-native'
import * as platform from '@zelto/platform/name'
import { createScreenContext, ScreenContext } from '@zelto/platform/navigation/ScreenContext'
import * as permissions from '@zelto/platform/permissions'
import { settle } from '../../testing/settle'
import { usePicturePermissions } from './usePicturePermissions'

const Community = () => {
  usePicturePermissions()
  return null
}

// The number is the total after the second opening. Each opening that asks makes two requests, so
// an iPhone reaches 2 + 2 = 4, while Android stays at the 2 of its first opening.
test.each([
  ['an iPhone', true, 4],
  ['an Android phone', false, 2],
])(
  '%s asks for the camera and the photos once the tab is open, and not while it is rendered in advance',
  async (_, isIPhone, requestsAfterReturn) => {
    jest.spyOn(platform, 'isIOS').mockReturnValue(isIPhone)
    jest.spyOn(platform, 'isAndroid').mockReturnValue(!isIPhone)
    const ask = jest.spyOn(permissions, 'askPermission').mockResolvedValue('granted')
    ask.mockClear()
    const tab = createScreenContext({ key: 'tab', name: 'Community', isVisible: false })
    const setVisible = async (isVisible: boolean) => {
      act(() => tab.isVisible.set(isVisible))
      await settle()
    }
    render(
      <ScreenContext value={tab}>
        <Community />
      </ScreenContext>,
    )
    await settle()
    expect(ask).not.toHaveBeenCalled()

    await setVisible(true)
    expect(ask.mock.calls.map(([facility]) => facility)).toEqual(['camera', 'photoLibrary'])
    await setVisible(false)
    await setVisible(true)
    expect(ask).toHaveBeenCalledTimes(requestsAfterReturn)
  },
)
