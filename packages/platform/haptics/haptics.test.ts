/*
 * Checks that `triggerHaptic` vibrates only if haptic feedback has failed and the caller allows
 * it. The mocked vibration throws, to show that its error goes no further.
 */
import * as expoHaptics from 'expo-haptics'
import { Vibration } from 'react-native'
import { triggerHaptic } from '.'

test.each([
  ['works', true, 0],
  ['fails', true, 1],
  ['fails', false, 0],
] as const)(
  'when haptic feedback %s, with a fallback: %p, the phone vibrates %d times',
  async (state, canVibrate, times) => {
    const impact = jest.spyOn(expoHaptics, 'impactAsync')
    if (state === 'works') impact.mockResolvedValue()
    else impact.mockRejectedValue(new Error('No engine'))
    // Even a phone that can't vibrate either must not disturb the press.
    const vibrate = jest.spyOn(Vibration, 'vibrate').mockImplementation(() => {
      throw new Error('No motor')
    })
    vibrate.mockClear()
    triggerHaptic('impactMedium', canVibrate)
    // `triggerHaptic` returns no promise, so this waits until its `catch` handlers have run.
    await new Promise(setImmediate)
    expect(vibrate).toHaveBeenCalledTimes(times)
  },
)
