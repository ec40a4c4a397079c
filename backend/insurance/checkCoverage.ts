import { findCurrentCoverage } from '@zelto/experiences/insurance/findCurrentCoverage'
import type { ApplicantUser } from '@zelto/wire/enrollment'
import type { Coverage } from '@zelto/wire/insurance'

/** What an insurer knows of a person. */
export interface OnFile {
  firstName?: string
  lastName?: string
  dateOfBirth?: string
  groupId: string
  plan: string
  memberId: string
}

/** What the insurer has on file differently, by the last digit of the member id. */
const DIFFERENCES: Partial<Record<string, Partial<OnFile>>> = {
  2: { dateOfBirth: '1961-04-12' },
  5: { lastName: 'Rivers', groupId: 'G-500' },
}

/** What the insurer answers. The last digit of the member id decides. */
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
