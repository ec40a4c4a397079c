import { formatDate } from '@zelto/utils/dates'
import { type Coverage, type Wrapped } from '@zelto/wire/insurance'
import { ELIGIBILTY_EXCLUSION_URI } from '../../insurance/codeSystems'
import { type CoverageValues, ORGANIZATION_PREFIX, organizationIdOf, valuesOf } from '../form/coverageValues'
import { findExclusion, getEligibilityExclusion, NO_EXCLUSION } from '../readers/coverageReaders'

/**
 * Returns the stored record if its text is unchanged. Otherwise a missing text would be stored as an empty one, which is what
 * the form shows for it.
 */
const wrapText = (text: string, stored: Wrapped | null | undefined) =>
  text === (stored?.value ?? '') ? stored : { value: text }

/**
 * Returns the insurers of the coverage. The form shows only one of them: if staff haven't changed that one, all stay as they
 * are stored. Otherwise the one in the form replaces all.
 */
const toPayors = (coverage: Coverage, values: CoverageValues) => {
  const { payerDisplay, payerOrganization } = values
  const stored = valuesOf({ coverage })
  if (payerDisplay === stored.payerDisplay && payerOrganization === stored.payerOrganization)
    return coverage.payor

  const organizationId = organizationIdOf(values)
  const uri = organizationId && { value: ORGANIZATION_PREFIX + organizationId }
  return [{ display: { value: payerDisplay }, ...(uri && { uri }) }]
}

/**
 * Returns when a new exclusion ends: on the same day of the next month, or now for "None". If the next month is too short, a
 * few days of the one after it are added: an exclusion of January 31 ends on March 3.
 */
const exclusionPeriod = (exclusion: string, now: Date) => {
  const end = new Date(now)
  if (exclusion !== NO_EXCLUSION) end.setMonth(end.getMonth() + 1)
  // Sent as a string, because GraphQL's integers have only 32 bits.
  return { end: { valueUs: String(end.getTime() * 1000) } }
}

/**
 * Returns the fields of the coverage that `UPDATE_COVERAGE` replaces, with the form's values. All other fields stay as they are
 * stored, such as the `period` of an unchanged exclusion. The coding of the exclusion also has the day of the update as its
 * version.
 */
export const toCoverageUpdate = (
  coverage: Coverage,
  values: CoverageValues,
  patientId: string,
  now = new Date(),
) => {
  const { grouping, subscriberId, eligibilityExclusion } = values
  const storedExclusion = findExclusion(coverage)
  const otherCodings = (coverage.type?.coding ?? []).filter(coding => coding !== storedExclusion)
  const isExclusionChanged = eligibilityExclusion !== (getEligibilityExclusion(coverage) ?? '')
  return {
    grouping: {
      group: wrapText(grouping.group.value, coverage.grouping?.group),
      plan: wrapText(grouping.plan.value, coverage.grouping?.plan),
    },
    subscriberId: { value: subscriberId.value },
    subscriber: { uri: { value: `Patient/${patientId}` } },
    payor: toPayors(coverage, values),
    type: {
      coding: [
        ...otherCodings,
        {
          system: { value: ELIGIBILTY_EXCLUSION_URI },
          code: wrapText(eligibilityExclusion, storedExclusion?.code),
          version: { value: formatDate(now, 'yyyy-MM-dd') },
        },
      ],
    },
    ...(isExclusionChanged && { period: exclusionPeriod(eligibilityExclusion, now) }),
  }
}

export type CoverageUpdate = ReturnType<typeof toCoverageUpdate>
