import { Platform } from 'react-native'
import { getFontFamilyAndWeight, getPlatformFontFamilySuffix } from './fonts'

const on = (platform: string) => jest.replaceProperty(Platform, 'OS', platform as typeof Platform.OS)
afterEach(() => jest.restoreAllMocks())

test.each([
  ['ios', ''],
  ['android', 'Android'],
  ['web', 'Web'],
])('on %s font tokens end in "%s"', (platform, suffix) => {
  on(platform)
  expect(getPlatformFontFamilySuffix()).toBe(suffix)
})

test.each([
  ['android', 'Standard', '300', 'Source Sans Pro', '400'],
  ['android', 'Standard', '500', 'Source Sans Pro', '600'],
  ['ios', 'Standard', 'normal', 'Source Sans Pro', '600'],
  ['ios', 'Standard', 'bold', 'Source Sans Pro', '700'],
  ['ios', 'Decorative', '300', 'Source Sans Pro', '300'],
  ['web', 'Standard', '300', expect.stringMatching(/^Source Sans Pro, .*sans-serif$/), '300'],
] as const)(
  'on %s a %s text of weight %s gets a weight that is available',
  (platform, family, weight, ...font) => {
    on(platform)
    const { fontFamily, fontWeight } = getFontFamilyAndWeight(family, weight)
    expect([fontFamily, fontWeight]).toEqual(font)
  },
)
