import { Platform } from 'react-native'
import * as system from 'react-native-permissions'
import { askForMeterAccess } from '.'

jest.mock('../name', () => ({ isAndroid: () => true }))

const LOCATION = 'android.permission.ACCESS_FINE_LOCATION'
const ROUGH_LOCATION = 'android.permission.ACCESS_COARSE_LOCATION'
const NEARBY_DEVICES = ['android.permission.BLUETOOTH_SCAN', 'android.permission.BLUETOOTH_CONNECT']

test.each([
  ['Android 11 needs only the location', 30, [LOCATION], [], true],
  ['Android 12 also asks for nearby devices', 31, [LOCATION], NEARBY_DEVICES, true],
  ['a rough location is not enough', 31, NEARBY_DEVICES, [ROUGH_LOCATION], false],
])('access to the blood meter: %s', async (_, version, granted, grantedWhenAsked, expected) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version)
  const states = (all: string[], asked: string[]) =>
    Object.fromEntries(asked.map(name => [name, all.includes(name) ? 'granted' : 'denied']))
  jest.mocked(system.checkMultiple).mockImplementation(async asked => states(granted, asked) as never)
  jest
    .mocked(system.requestMultiple)
    .mockImplementation(async asked => states([...granted, ...grantedWhenAsked], asked) as never)
  expect(await askForMeterAccess()).toBe(expected)
})
