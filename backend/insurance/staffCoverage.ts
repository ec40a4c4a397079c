import type { Coverage, Patient } from '@zelto/wire/insurance'
import { type Person, requirePersonById } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError, throwVersionConflict } from '../server/HttpError'
import { addInsuranceCardRoutes } from './insuranceCards'
import {
  eligibilityResponsesOf,
  saveInsuredPerson,
  createCoverage,
  insuranceOf,
  updateCoverage,
} from './insuranceOf'
import { GENDER_NAMES, insuredPersonOf } from './insuredPerson'
import { DEPLOYMENTS, PAYORS } from './payers'
import { type CoverageForm, toInstant, wrap } from './records'
import { STAFF_COVERAGE_SCHEMA } from './staffCoverageSchema'

/** The letters with which genders are stored, by their numbers in the API. */
const GENDERS: Record<number, string> = { 1: 'm', 2: 'f', 3: 'o' }

/** The version of a patient's data. Another one after each change, also if the patient has made it in the app. */
const versionOf = (person: Person) => {
  const { firstName, lastName, usualName, dateOfBirth } = insuredPersonOf(person)
  return [insuranceOf(person).personVersion, firstName, lastName, usualName, dateOfBirth].join()
}

/** Converts a patient's data to the form that staff get. */
const toPatientRecord = (person: Person): Patient => {
  const {
    firstName,
    lastName,
    usualName,
    dateOfBirth,
    gender = '',
    sexAtBirth = '',
  } = insuredPersonOf(person)
  const code = Object.keys(GENDERS).find(key => GENDERS[Number(key)] === gender)
  return {
    meta: { versionId: wrap(versionOf(person)) },
    birthDate: dateOfBirth ? toInstant(dateOfBirth) : null,
    gender: code ? wrap(Number(code)) : null,
    genderName: GENDER_NAMES[gender],
    sexAssignedAtBirth: GENDER_NAMES[sexAtBirth],
    name: [
      ...(usualName ? [{ use: wrap(USUAL_NAME), given: [wrap(usualName)], family: null }] : []),
      { use: wrap(OFFICIAL_NAME), given: [wrap(firstName ?? '')], family: wrap(lastName ?? '') },
    ],
  }
}

/** The API's numbers for the two kinds of names. */
const USUAL_NAME = 1
const OFFICIAL_NAME = 2

interface PatientChange {
  gender: number
  lastName: string
  firstName: string
  preferredName?: string
  birthDate: string
  patientId: string
  versionId: string
}

/** Converts the end of the period to a number. The app sends it as text, because GraphQL's integers are too small for it. */
const withInstants = ({ period, ...fields }: Coverage): Coverage => ({
  ...fields,
  ...(period && { period: { end: { valueUs: Number(period.end?.valueUs) } } }),
})

/** Lets staff see and correct the insurance of patients. */
export const staffCoverage: Feature = {
  schema: STAFF_COVERAGE_SCHEMA,
  addRoutes: addInsuranceCardRoutes,
  createStaffResolvers: ({ people }) => {
    const patientWith = (id: string) => requirePersonById(people, id)
    return {
      coverages: ({ patientId }: { patientId: string }) => insuranceOf(patientWith(patientId)).coverages,
      patient: ({ patientId }: { patientId: string }) => toPatientRecord(patientWith(patientId)),
      eligibilityResponses: ({ patientId }: { patientId: string }) =>
        eligibilityResponsesOf(patientWith(patientId)),
      sfDeployments: () => DEPLOYMENTS,
      sfDeploymentsPayors: () => PAYORS,

      updateCoverage: ({
        coverage,
        coverageId,
        versionId,
      }: {
        coverage: Coverage
        coverageId: string
        versionId: string
      }) => {
        const isThis = ({ id }: Coverage) => id?.value === coverageId
        const person = people.find(each => insuranceOf(each).coverages.some(isThis))
        const stored = person && insuranceOf(person).coverages.find(isThis)
        if (!stored) throw new HttpError(404, 'There is no such coverage.')
        if (stored.meta?.versionId?.value !== versionId) throwVersionConflict()
        return { coverage: updateCoverage(person, coverageId, withInstants(coverage)) }
      },
      createCoverage: ({ patientId, ...entered }: CoverageForm & { patientId: string }) => ({
        coverage: createCoverage(patientWith(patientId), entered),
      }),
      updatePatient: ({ patientId, versionId, gender, preferredName, ...names }: PatientChange) => {
        const person = patientWith(patientId)
        if (versionOf(person) !== versionId) throwVersionConflict()
        saveInsuredPerson(person, {
          firstName: names.firstName,
          lastName: names.lastName,
          dateOfBirth: names.birthDate,
          gender: GENDERS[gender],
          usualName: preferredName,
        })
        return { versionId: versionOf(person) }
      },
    }
  },
}
