/*
 * Runs `askForMeterAccess` on a simulated Android and checks both its answer and the permissions
 * it requests. Each row gives the system version, what is granted already, the expected question,
 * what the person then agrees to, and the status of whatever they don't agree to.
 */
import { Platform } from 'react-native'
import * as system from 'react-native-permissions'
import { askForMeterAccess } from '.'

jest.mock('../name', () => ({ isAndroid: () => true }))

const LOCATION = 'android.permission.ACCESS_FINE_LOCATION'
const ROUGH_LOCATION = 'android.permission.ACCESS_COARSE_LOCATION'
const NEARBY_DEVICES = ['android.permission.BLUETOOTH_SCAN', 'android.permission.BLUETOOTH_CONNECT']
const ALL = [LOCATION, ...NEARBY_DEVICES, ROUGH_LOCATION]

test.each([
  ['Android 11 needs only the location', 30, [LOCATION], [], [], 'denied', 'granted'],
  ['Android 12 also asks for nearby devices', 31, [LOCATION], ALL, NEARBY_DEVICES, 'denied', 'granted'],
  ['a rough location is not enough', 31, NEARBY_DEVICES, ALL, [ROUGH_LOCATION], 'denied', 'refused'],
  ['only the settings change what was refused twice', 31, NEARBY_DEVICES, ALL, [], 'blocked', 'blocked'],
])('access to the blood meter: %s', async (_, version, granted, question, agreed, refusal, expected) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version)
  const states = (all: string[], asked: string[], otherwise: string) =>
    Object.fromEntries(asked.map(name => [name, all.includes(name) ? 'granted' : otherwise]))
  jest
    .mocked(system.checkMultiple)
    .mockImplementation(async asked => states(granted, asked, 'denied') as never)
  // The reset drops the calls of earlier rows, so that the last check sees this row's question
  // alone.
  const request = jest
    .mocked(system.requestMultiple)
    .mockReset()
    .mockImplementation(async asked => states([...granted, ...agreed], asked, refusal) as never)
  expect(await askForMeterAccess()).toBe(expected)
  // Flattening twice turns calls, arguments and lists into plain names. An empty result, as for
  // version 30, proves that nobody was asked.
  expect(request.mock.calls.flat(2)).toEqual(question)
})
