import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { messages } from '@zelto/translations/enrollment'
import { snakeCase } from '@zelto/utils/keyCase'
import { mapKeysDeep } from '@zelto/utils/values'
import { type AddressValidationReply, type PostalAddress } from '@zelto/wire/formLookups'
import { useContext, useEffect, useState } from 'react'
import { useFormContext } from 'react-hook-form'
import { type QuestionControlProps } from './QuestionControlProps'
import { highlight, useValidationAnswer, type ValidationOption, ValidationOptions } from './ValidationOptions'

type Part = keyof PostalAddress

/** The fields of the form that hold an address: "shippingCity", "homeCity". */
const FIELDS: Record<Part, string> = {
  address_1: 'Address1',
  address_2: 'Address2',
  city: 'City',
  province: 'State',
  postal_code: 'Zip',
}
const PARTS = Object.keys(FIELDS) as Part[]

const threeLines = {
  id: 'formattedAddressInThreeLines',
  defaultMessage: messages.formattedAddress.defaultMessage.replace('{address_2}\n', ''),
}

const makeAddress = (partOf: (part: Part) => unknown) =>
  Object.fromEntries(PARTS.map(part => [part, String(partOf(part) ?? '')])) as Record<Part, string>

/** An answer of the portal, whose keys the host may have changed to camel case. */
const readAddress = (record: PostalAddress) => {
  const parts = mapKeysDeep(record, snakeCase) as PostalAddress
  return makeAddress(part => parts[part])
}

/** The parts in which two addresses differ, whatever their case. */
const differences = (first: PostalAddress, second: PostalAddress) =>
  PARTS.filter(part => first[part].trim().toLowerCase() !== second[part].trim().toLowerCase())

/** Only a flat has a second line. */
const isWhole = (address: PostalAddress) =>
  PARTS.every(part => part === 'address_2' || !!address[part].trim())

const makeOption = (
  value: ValidationOption['value'],
  address: PostalAddress,
  prefix: string,
  differing: Part[] = [],
): ValidationOption => ({
  value,
  label: value === 'original' ? messages.originalAddress : messages.suggestedAddress,
  description: {
    message: address.address_2.trim() ? messages.formattedAddress : threeLines,
    values: highlight({ ...address }, differing),
  },
  data: Object.fromEntries(PARTS.map(part => [prefix + FIELDS[part], address[part]])),
})

/** Has the address that was entered checked, and asks which one is right if another is suggested. */
export const AddressValidationQuestionField = ({ name, testID, style }: QuestionControlProps) => {
  const { enrollmentClient } = useContext(ZeltoContextComponents)
  const { getValues } = useFormContext()
  const validation = useValidationAnswer(name)
  const [checked, setChecked] = useState<{ options: ValidationOption[]; hasFailed: boolean }>()

  useEffect(() => {
    const prefix = name === 'homeAddress' ? 'home' : 'shipping'
    const entered = makeAddress(part => getValues(prefix + FIELDS[part]))
    const options = [makeOption('original', entered, prefix)]
    const check = async () => {
      const reply: AddressValidationReply = await enrollmentClient!.post('api/v1/address-validation', entered)
      const suggested = readAddress(reply.suggested)
      if (isWhole(suggested) && differences(suggested, entered).length)
        options.push(
          makeOption('suggested', suggested, prefix, differences(suggested, readAddress(reply.original))),
        )
    }
    let isGone = false
    const show = (hasFailed: boolean) => {
      if (isGone) return
      const { value, data } = options.at(-1)!
      setChecked({ options, hasFailed })
      validation.answer(value, data)
    }
    // An answer from an earlier visit was about the address of that time.
    validation.answer('')
    check().then(
      () => show(false),
      () => show(true),
    )
    return () => {
      isGone = true
    }
    // Once each time that the question is shown.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [])

  return (
    <ValidationOptions
      {...{ ...validation, testID, style }}
      nameMessage={messages.addressVerification}
      options={checked?.options}
      notice={checked?.hasFailed ? messages.addressValidationError : undefined}
    />
  )
}
