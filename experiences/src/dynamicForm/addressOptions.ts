import { messages } from '@zelto/translations/enrollment'
import { snakeCase } from '@zelto/utils/keyCase'
import { mapKeysDeep } from '@zelto/utils/values'
import { type AddressValidationReply, type PostalAddress } from '@zelto/wire/formLookups'
import { highlightValues } from './highlightValues'
import { type ValidationOption } from './useValidationAnswer'

type Part = keyof PostalAddress

/** The names of the form's fields for an address, after a prefix: "shippingCity", "homeCity". */
const FIELD_ENDINGS: Record<Part, string> = {
  address_1: 'Address1',
  address_2: 'Address2',
  city: 'City',
  province: 'State',
  postal_code: 'Zip',
}
const PARTS = Object.keys(FIELD_ENDINGS) as Part[]

export type AddressPrefix = 'home' | 'shipping'

const makeAddress = (partOf: (part: Part) => unknown) => {
  const parts = PARTS.map(part => [part, String(partOf(part) ?? '')])
  const address = Object.fromEntries(parts) as Record<Part, string>
  // Without the extension of a nine-digit code: orders of supplies accept only five digits.
  return { ...address, postal_code: address.postal_code.replace(/^\s*(\d{5})-?\d{4}\s*$/, '$1') }
}

/** Reads the address that the person has entered. `getValue` gives the value of a field. */
export const enteredAddress = (getValue: (field: string) => unknown, prefix: AddressPrefix): PostalAddress =>
  makeAddress(part => getValue(prefix + FIELD_ENDINGS[part]))

/** Reads an address in a response. The client may have changed its keys to camel case. */
const readAddress = (record: PostalAddress): PostalAddress => {
  const parts = mapKeysDeep(record, snakeCase) as PostalAddress
  return makeAddress(part => parts[part])
}

/** The parts in which two addresses differ. Upper and lower case count as the same. */
const differingParts = (first: PostalAddress, second: PostalAddress) =>
  PARTS.filter(part => first[part].trim().toLowerCase() !== second[part].trim().toLowerCase())

/** Whether no part is missing. Many addresses have no second line. */
const isComplete = (address: PostalAddress) =>
  PARTS.every(part => part === 'address_2' || address[part].trim() !== '')

/** The message for addresses of three lines. Without translations, since addresses look the same in all languages. */
const addressWithoutSecondLine = {
  id: 'formattedAddressInThreeLines',
  // If the message is worded differently one day, `{address_2}` may stay in it. The address then has an empty line.
  defaultMessage: messages.formattedAddress.defaultMessage.replace('{address_2}\n', ''),
}

interface OptionParts {
  value: ValidationOption['value']
  address: PostalAddress
  prefix: AddressPrefix
  highlightedParts?: Part[]
}

const makeOption = ({ value, address, prefix, highlightedParts = [] }: OptionParts): ValidationOption => ({
  value,
  label: value === 'original' ? messages.originalAddress : messages.suggestedAddress,
  description: {
    message: address.address_2.trim() ? messages.formattedAddress : addressWithoutSecondLine,
    values: highlightValues({ ...address }, highlightedParts),
  },
  data: Object.fromEntries(PARTS.map(part => [prefix + FIELD_ENDINGS[part], address[part]])),
})

/** The option to keep the address as it was entered. */
export const originalOption = (entered: PostalAddress, prefix: AddressPrefix) =>
  makeOption({ value: 'original', address: entered, prefix })

const wordsOf = (line: string) => line.trim().split(/\s+/)

/** The last word of a line, in small letters and without signs: "4b" for "Apt #4B". */
const lastWord = (line: string) =>
  wordsOf(line)
    .at(-1)!
    .toLowerCase()
    .replaceAll(/[#.,-]/g, '')

/**
 * Adds the entered second line to a suggestion that leaves it out, since a parcel might not arrive without the apartment. The suggestion
 * may also have moved that line to the end of the first one.
 */
const keepSecondLine = (suggested: PostalAddress, entered: PostalAddress): PostalAddress => {
  const isMoved =
    lastWord(suggested.address_1) === lastWord(entered.address_2) &&
    // Otherwise the word belongs to the street: "Apt E" at "12 Mill Street East", which is suggested as "12 MILL ST E".
    wordsOf(suggested.address_1).length > wordsOf(entered.address_1).length
  return suggested.address_2.trim() || isMoved ? suggested : { ...suggested, address_2: entered.address_2 }
}

/** The option to take over the address that the portal suggests. There is none if that is the same, or incomplete. */
export const suggestedOption = (
  reply: AddressValidationReply,
  entered: PostalAddress,
  prefix: AddressPrefix,
): ValidationOption | undefined => {
  const suggested = keepSecondLine(readAddress(reply.suggested), entered)
  if (!isComplete(suggested) || !differingParts(suggested, entered).length) return undefined
  // `original` is the entered address as the portal spells it. Only the parts that differ from that are corrections.
  const corrections = differingParts(suggested, readAddress(reply.original))
  return makeOption({ value: 'suggested', address: suggested, prefix, highlightedParts: corrections })
}

/**
 * The words of both street lines. What is spelled in several ways has to be the same here: "53rd" counts as "53", and "Apt.4B" as "apt", "4"
 * and "b".
 */
const streetWords = ({ data }: ValidationOption, prefix: AddressPrefix): string[] =>
  `${data[`${prefix}Address1`]} ${data[`${prefix}Address2`]}`
    .toLowerCase()
    .replaceAll(/[^\p{L}\d\s]/gu, '')
    .replaceAll(/(\d)(st|nd|rd|th)\b/g, '$1')
    .match(/\d+|\p{L}+/gu) ?? []

/**
 * Whether a suggestion leaves out a part of the two street lines that were entered. People also write the apartment into the first line,
 * and "12 Mill Street Apt 4B" may be suggested as "12 MILL ST". Then a number is missing, or the suggestion is shorter and has another
 * end. One that is shorter with the same end is only spelled otherwise: "PO BOX 12" for "P. O. Box 12".
 */
export const isStreetCut = (
  suggestion: ValidationOption,
  original: ValidationOption,
  prefix: AddressPrefix,
) => {
  const suggested = streetWords(suggestion, prefix)
  const entered = streetWords(original, prefix)
  const isNumberMissing = entered.some(word => /\d/.test(word) && !suggested.includes(word))
  return isNumberMissing || (suggested.length < entered.length && suggested.at(-1) !== entered.at(-1))
}
