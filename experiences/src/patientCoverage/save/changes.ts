import { formatDate } from '@zelto/utils/dates'
import { type Coverage, type Patient, type Wrapped } from '@zelto/wire/insurance'
import { ELIGIBILTY_EXCLUSION_URI } from '../../insurance/codeSystems'
import {
  findExclusion,
  getEligibilityExclusion,
  NO_CARRIER,
  OFFICIAL_USE,
  USUAL_USE,
} from '../coverageReaders'
import { type CoverageValues, ORGANIZATION, valuesOf } from '../form/coverageValues'

// The form's values as the back end's mutations take them.

const DAY = 'yyyy-MM-dd'

/** "1966-08-30" for "08/30/1966". */
const dayOf = (date: string) => {
  const [month, day, year] = date.split('/')
  return `${year}-${month}-${day}`
}

/** `index` is 0 for the first name and 1 for the middle name. */
const givenName = (patient: Patient, use: number, index: number) =>
  patient.name?.find(name => name.use?.value === use && name.given?.[index])?.given?.[index]?.value ??
  undefined

/** The patient with the form's values, and with the names that the form doesn't show. */
export const patientChange = (patient: Patient, values: CoverageValues, patientId: string) => ({
  patientId,
  versionId: patient.meta?.versionId?.value ?? '',
  gender: parseInt(values.genderString, 10),
  firstName: values.firstName,
  lastName: values.lastName,
  middleName: givenName(patient, OFFICIAL_USE, 1),
  preferredName: givenName(patient, USUAL_USE, 0),
  birthDate: dayOf(values.birthDateString),
})

const organizationOf = ({ payerOrganization }: CoverageValues) =>
  payerOrganization && payerOrganization !== NO_CARRIER ? payerOrganization : undefined

const NO_EXCLUSION = 'None'

/**
 * An exclusion from the check holds for a month. Where the next month lacks the day, it ends in the one after that. "None"
 * ends the exclusion before it at once.
 */
const endOfExclusion = (exclusion: string, now: Date) => {
  const end = new Date(now)
  if (exclusion !== NO_EXCLUSION) end.setMonth(end.getMonth() + 1)
  // A number of GraphQL is too small for microseconds.
  return { end: { valueUs: String(end.getTime() * 1000) } }
}

/** A text that nobody has changed goes back as it is stored. Where nothing is stored, the form has an empty text. */
const entered = (text: string, stored: Wrapped | null | undefined) =>
  text === (stored?.value ?? '') ? stored : { value: text }

/** The insurer, as an entry of the coverage. If nobody has changed it, all stored entries stay. */
const enteredPayor = (coverage: Coverage, values: CoverageValues) => {
  const shown = valuesOf(undefined, coverage)
  const { payerDisplay, payerOrganization } = values
  if (payerDisplay === shown.payerDisplay && payerOrganization === shown.payerOrganization)
    return coverage.payor
  const organization = organizationOf(values)
  return [
    {
      display: { value: payerDisplay },
      ...(organization && { uri: { value: ORGANIZATION + organization } }),
    },
  ]
}

/** A stored coverage with the form's values, for the back end. It also gets the day of this save, beside the exclusion. */
export const coverageChange = (
  coverage: Coverage,
  values: CoverageValues,
  patientId: string,
  now = new Date(),
) => {
  const { grouping, subscriberId, eligibilityExclusion: exclusion } = values
  const stored = findExclusion(coverage)
  return {
    grouping: {
      group: entered(grouping.group.value, coverage.grouping?.group),
      plan: entered(grouping.plan.value, coverage.grouping?.plan),
    },
    subscriberId: { value: subscriberId.value },
    subscriber: { uri: { value: `Patient/${patientId}` } },
    payor: enteredPayor(coverage, values),
    type: {
      coding: [
        ...(coverage.type?.coding ?? []).filter(each => each !== stored),
        {
          system: { value: ELIGIBILTY_EXCLUSION_URI },
          code: entered(exclusion, stored?.code),
          version: { value: formatDate(now, DAY) },
        },
      ],
    },
    ...(exclusion !== (getEligibilityExclusion(coverage) ?? '') && {
      period: endOfExclusion(exclusion, now),
    }),
  }
}

export type CoverageChange = ReturnType<typeof coverageChange>

/** The values for a coverage that is created. The exclusion follows as a change of it (`useSendChanges`). */
export const newCoverage = (values: CoverageValues, patientId: string, hasStructuredPayers: boolean) => ({
  patientId,
  memberId: values.subscriberId.value,
  groupId: values.grouping.group.value,
  planName: hasStructuredPayers ? values.payerDisplay : values.grouping.plan.value,
  organizationId: organizationOf(values),
})
