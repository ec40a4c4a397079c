import { findCurrentCoverage } from '@zelto/experiences/insurance/findCurrentCoverage'
import type { ApplicantUser } from '@zelto/wire/enrollment'
import type { Coverage } from '@zelto/wire/insurance'

/** What an insurer has on file about a person. */
export interface OnFile {
  firstName?: string
  lastName?: string
  dateOfBirth?: string
  groupId: string
  plan: string
  memberId: string
}

// The last digit of the member id decides how the simulated insurer answers:
//
// 2       The birth date on file is another one, so the person isn't covered.
// 3       The person isn't covered.
// 4       The insurer never answers.
// 5       The person is covered, but the last name and the group on file are others.
// others  The person is covered.

/** What the insurer has on file instead of what was entered, by the last digit of the member id. */
const DIFFERENCES: Partial<Record<string, Partial<OnFile>>> = {
  2: { dateOfBirth: '1961-04-12' },
  5: { lastName: 'Rivers', groupId: 'G-500' },
}

/** Simulates the insurer's check of a person's current coverage. Returns undefined if there is no answer. */
export const checkCoverage = (coverages: Coverage[], { firstName, lastName, dateOfBirth }: ApplicantUser) => {
  const coverage = findCurrentCoverage(coverages)
  const memberId = coverage?.subscriberId?.value ?? ''
  const digit = memberId.at(-1)
  if (!coverage || digit === '4') return undefined
  const entered: OnFile = {
    firstName,
    lastName,
    dateOfBirth,
    groupId: coverage.grouping?.group?.value ?? '',
    plan: coverage.grouping?.plan?.value ?? '',
    memberId,
  }
  const onFile = { ...entered, ...(digit && DIFFERENCES[digit]) }
  const differing = (Object.keys(onFile) as (keyof OnFile)[]).filter(key => onFile[key] !== entered[key])
  const isEligible = digit !== '3' && !differing.includes('dateOfBirth')
  return { coverage, entered, onFile, differing, isEligible }
}

export type Check = NonNullable<ReturnType<typeof checkCoverage>>
