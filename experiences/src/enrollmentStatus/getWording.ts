import { messages } from '@zelto/translations/enrollment'

/** The keys of the messages that have a second wording, whose key ends with "Referral". */
type MessageKey<Key = keyof typeof messages> = Key extends `${infer Start}Referral` ? Start : never

interface Reader {
  /** Whether the text is for somebody who has referred an applicant, and not for the applicant. */
  isReferral: boolean
}

/** Returns the message in the wording for its reader. */
export const getWording = (key: MessageKey, { isReferral }: Reader) =>
  messages[isReferral ? (`${key}Referral` as const) : (key as keyof typeof messages)]
