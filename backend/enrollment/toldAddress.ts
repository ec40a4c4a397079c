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

const answersOf = ({ enrollment }: Person) => enrollment?.tasks?.roviviHistory

/** An address that somebody has given as an applicant. Undefined for people who never were one here. */
export const toldAddress = (person: Person, kind: keyof typeof FIELDS) => {
  const answers = answersOf(person)
  return answers && (FIELDS[kind].read(answers) as Address)
}

/** Corrects it in the health profile itself, so that it is the same everywhere. */
export const changeToldAddress = (person: Person, kind: keyof typeof FIELDS, address: Address) =>
  Object.assign(answersOf(person)!, FIELDS[kind].write(address))
