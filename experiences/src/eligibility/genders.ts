import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'

/** The enrollment portal stores a gender as a letter. The words are also the keys of their texts. */
export const genderMap: Partial<Record<string, 'male' | 'other' | 'female'>> = {
  m: 'male',
  o: 'other',
  f: 'female',
}

/** The name of a gender in the person's language. */
export const intlFormattedGender = (code: string) => {
  const gender = genderMap[code]
  return gender && intlFormatMessage(messages[gender])
}
