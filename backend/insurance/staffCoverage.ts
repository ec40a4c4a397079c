import type { Coverage } from '@zelto/wire/insurance'
import { requirePersonById } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError, throwVersionConflict } from '../server/HttpError'
import { GENDERS } from './genders'
import { addInsuranceCardRoutes } from './insuranceCards'
import {
  eligibilityResponsesOf,
  saveInsuredPerson,
  createCoverage,
  insuranceOf,
  updateCoverage,
} from './insuranceOf'
import { patientVersionOf, toPatientRecord } from './patientRecord'
import { DEPLOYMENTS, PAYORS } from './payers'
import type { CoverageForm } from './records'
import { STAFF_COVERAGE_SCHEMA } from './staffCoverageSchema'

/** A correction of a patient's data. */
interface PatientChange {
  /** The number of the gender in the API. */
  gender: number
  lastName: string
  firstName: string
  preferredName?: string
  birthDate: string
  patientId: string
  /** The version that staff have corrected. If the data have changed since, the correction is refused. */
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
        if (patientVersionOf(person) !== versionId) throwVersionConflict()
        saveInsuredPerson(person, {
          firstName: names.firstName,
          lastName: names.lastName,
          dateOfBirth: names.birthDate,
          gender: GENDERS.find(({ number }) => number === gender)?.letter,
          usualName: preferredName,
        })
        return { versionId: patientVersionOf(person) }
      },
    }
  },
}
