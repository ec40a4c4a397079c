import { type Patient } from '@zelto/wire/insurance'
import { type CoverageValues } from '../form/coverageValues'
import { OFFICIAL_USE, USUAL_USE } from '../readers/patientReaders'

/** Turns "08/30/1966" into "1966-08-30". */
const toIsoDay = (date: string) => {
  const [month, day, year] = date.split('/')
  return `${year}-${month}-${day}`
}

/** Finds a given name in the names of one use. The first given name has the `index` 0, the middle name 1. */
const findGivenName = (patient: Patient, use: number, index: number) => {
  const name = patient.name?.find(each => each.use?.value === use && each.given?.[index])
  return name?.given?.[index]?.value ?? undefined
}

/**
 * Returns the variables of `UPDATE_PATIENT` for the form's values. The update replaces all names, so it also has the stored
 * middle and preferred name, which the form doesn't show.
 */
export const toPatientUpdate = (patient: Patient, values: CoverageValues, patientId: string) => ({
  patientId,
  // The back end refuses an update of another version than the stored one, and so also one without a version.
  versionId: patient.meta?.versionId?.value ?? '',
  gender: parseInt(values.genderString, 10),
  firstName: values.firstName,
  lastName: values.lastName,
  middleName: findGivenName(patient, OFFICIAL_USE, 1),
  preferredName: findGivenName(patient, USUAL_USE, 0),
  birthDate: toIsoDay(values.birthDateString),
})
