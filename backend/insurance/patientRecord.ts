import type { Patient } from '@zelto/wire/insurance'
import type { Person } from '../people'
import { findGender } from './genders'
import { insuranceOf } from './insuranceOf'
import { insuredPersonOf } from './insuredPerson'
import { NAME_USES, toInstant, wrap } from './records'

/**
 * The version of a patient's data. `personVersion` counts only the changes that the insurer has to check again. The names and the
 * birthday can also be changed elsewhere, such as in the app's profile, so they are a part of the version.
 */
export const patientVersionOf = (person: Person) => {
  const { firstName, lastName, usualName, dateOfBirth } = insuredPersonOf(person)
  return [insuranceOf(person).personVersion, firstName, lastName, usualName, dateOfBirth].join()
}

/** Creates the record of a patient's data that staff see next to the insurance. */
export const toPatientRecord = (person: Person): Patient => {
  const { firstName, lastName, usualName, dateOfBirth, gender, sexAtBirth } = insuredPersonOf(person)
  const genderNumber = findGender(gender)?.number
  return {
    meta: { versionId: wrap(patientVersionOf(person)) },
    birthDate: dateOfBirth ? toInstant(dateOfBirth) : null,
    gender: genderNumber ? wrap(genderNumber) : null,
    genderName: findGender(gender)?.name,
    sexAssignedAtBirth: findGender(sexAtBirth)?.name,
    name: [
      ...(usualName ? [{ use: wrap(NAME_USES.usual), given: [wrap(usualName)], family: null }] : []),
      { use: wrap(NAME_USES.official), given: [wrap(firstName ?? '')], family: wrap(lastName ?? '') },
    ],
  }
}
