import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type EligibilityInformation } from '@zelto/wire/eligibility'
import { highlightValues } from './highlightValues'

/** The data by which an insurer knows a person. */
export const PERSON_FIELDS = [
  'firstName',
  'lastName',
  'dateOfBirth',
  'gender',
  'insuranceCarrier',
  'groupId',
  'memberId',
] as const satisfies (keyof EligibilityInformation)[]

type Field = (typeof PERSON_FIELDS)[number]

const GENDERS: Partial<Record<string, MessageDescriptor>> = {
  female: messages.female,
  male: messages.male,
  other: messages.other,
}

/** The text for a field. The gender comes as an English word, such as "female", and is translated. */
const textOf = (person: EligibilityInformation, field: Field) => {
  const value = person[field] ?? ''
  const gender = field === 'gender' ? GENDERS[value] : undefined
  return gender ? intlFormatMessage(gender).toLowerCase() : value
}

/** Returns the text that lists the data of a person, in which the given fields stand out. */
export const describePerson = (person: EligibilityInformation, highlightedFields: readonly Field[]) => ({
  message: messages.formattedInsuranceInfo,
  values: highlightValues(
    Object.fromEntries(PERSON_FIELDS.map(field => [field, textOf(person, field)])),
    highlightedFields,
  ),
})
