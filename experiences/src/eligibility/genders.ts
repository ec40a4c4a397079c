import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'

/** By the letters of the enrollment portal. */
export const genderMap: Partial<Record<string, 'male' | 'other' | 'female'>> = {
  m: 'male',
  o: 'other',
  f: 'female',
}

export const intlFormattedGender = (code: string) => {
  const gender = genderMap[code]
  return gender && intlFormatMessage(messages[gender])
}
