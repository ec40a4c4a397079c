import { randomUUID } from 'node:crypto'
import {
  DEPLOYMENT_KEY_URL,
  REASON_CODE_URL,
  REASON_URL,
  STATUS_URL,
} from '@zelto/experiences/insurance/codeSystems'
import type { EligibilityResponse } from '@zelto/wire/insurance'
import type { Check } from './checkCoverage'
import { makeMeta, NAME_USES, toInstant, wrap } from './records'

/**
 * The insurer's decision and its reason, as a text and as a code. Only another birth date is a reason to refuse a person: with
 * another name or group on file, the person is still covered.
 */
const decisionOf = ({ isEligible, differing }: Check) => {
  if (isEligible) return { status: 'Eligible', reason: 'Active coverage', reasonCode: 'ACTIVE' }
  return differing.includes('dateOfBirth')
    ? { status: 'Ineligible', reason: 'Birth date does not match', reasonCode: 'DOB_MISMATCH' }
    : { status: 'Ineligible', reason: 'No active coverage', reasonCode: 'INACTIVE' }
}

/** Converts the result of an insurer's check to the API's record of it. `time` is when the insurer has responded. */
export const toEligibilityResponse = (
  check: Check,
  deploymentKey: string,
  time: number,
): EligibilityResponse => {
  const { onFile, coverage } = check
  const { status, reason, reasonCode } = decisionOf(check)
  return {
    id: wrap(randomUUID()),
    meta: makeMeta(time),
    outcome: {
      coding: [
        { system: wrap(STATUS_URL), code: wrap(status) },
        { system: wrap(REASON_URL), code: wrap(reason) },
        { system: wrap(REASON_CODE_URL), code: wrap(reasonCode) },
      ],
    },
    contained: [
      {
        patient: {
          birthDate: onFile.dateOfBirth ? toInstant(onFile.dateOfBirth) : null,
          name: [
            {
              use: wrap(NAME_USES.official),
              given: onFile.firstName ? [wrap(onFile.firstName)] : [],
              family: wrap(onFile.lastName ?? ''),
            },
          ],
        },
      },
      {
        coverage: {
          id: coverage.id,
          subscriberId: wrap(onFile.memberId),
          grouping: { group: wrap(onFile.groupId), plan: wrap(onFile.plan) },
        },
      },
    ],
    identifier: [{ system: wrap(DEPLOYMENT_KEY_URL), value: wrap(deploymentKey) }],
  }
}
