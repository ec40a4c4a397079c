import { type TextInputProps } from 'react-native'
import { platformName } from '../name'

interface SystemNames {
  android: NonNullable<TextInputProps['autoComplete']>
  ios: NonNullable<TextInputProps['textContentType']>
  web: string
}

/**
 * What each system calls the facts about a person that it can fill in. React Native would translate the browsers' names, but makes
 * a state of "address-line1" on Android, and a city of "address-line2".
 */
const NAMES = {
  street: { android: 'street-address', ios: 'streetAddressLine1', web: 'address-line1' },
  unit: { android: 'postal-address-unit', ios: 'streetAddressLine2', web: 'address-line2' },
  city: { android: 'postal-address-locality', ios: 'addressCity', web: 'address-level2' },
  zip: { android: 'postal-code', ios: 'postalCode', web: 'postal-code' },
  birthDate: { android: 'birthdate-full', ios: 'birthdate', web: 'bday' },
  phone: { android: 'tel-national', ios: 'telephoneNumber', web: 'tel-national' },
} satisfies Record<string, SystemNames>

/**
 * The properties of a text field that asks people for this fact about themselves. Not for fields about somebody else: staff would be
 * offered their own address for a patient.
 */
export const autofill = (
  fact: keyof typeof NAMES,
): Pick<TextInputProps, 'autoComplete' | 'textContentType'> => {
  const names: SystemNames = NAMES[fact]
  if (platformName === 'ios') return { textContentType: names.ios }
  // React Native's type lacks some of the browsers' names.
  return { autoComplete: names[platformName] as SystemNames['android'] }
}
