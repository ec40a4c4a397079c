import { fieldMap } from '@zelto/utils/fieldMap'
import type { RoviviHistoryTask } from '@zelto/wire/enrollment'
import type { RequestSuppliesForm } from '@zelto/wire/supplies'
import type { Person } from '../people'

export type Address = NonNullable<RequestSuppliesForm['address']>

const fieldsOf = (kind: 'home' | 'shipping') =>
  fieldMap<RoviviHistoryTask>()({
    street1: `${kind}Address1`,
    street2: `${kind}Address2`,
    city: `${kind}City`,
    state: `${kind}State`,
    zip: `${kind}Zip`,
  })
const FIELDS = { home: fieldsOf('home'), shipping: fieldsOf('shipping') }

/** The answers of the person's health history. Undefined for people who haven't applied in the app. */
const answersOf = ({ enrollment }: Person) => enrollment?.tasks?.roviviHistory

/** An address that a person has entered as an applicant. Undefined for people who haven't applied in the app. */
export const enteredAddress = (person: Person, kind: keyof typeof FIELDS) => {
  const answers = answersOf(person)
  return answers && (FIELDS[kind].read(answers) as Address)
}

/** Changes the address in the health history itself, so that everybody sees the new one. Only for people who have applied. */
export const changeEnteredAddress = (person: Person, kind: keyof typeof FIELDS, address: Address) =>
  Object.assign(answersOf(person)!, FIELDS[kind].write(address))
