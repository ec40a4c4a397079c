import { messages } from '@zelto/translations/enrollment'

type WithoutEnding<Id> = Id extends `${infer Start}Referral` ? Start : never

/** A text in the form for applicants, or in that for somebody who has referred one. */
export const addressed = (id: WithoutEnding<keyof typeof messages>, isReferral: boolean) =>
  messages[isReferral ? (`${id}Referral` as const) : (id as keyof typeof messages)]
