import { randomUUID } from 'node:crypto'
import {
  DEPLOYMENT_KEY_URL,
  REASON_CODE_URL,
  REASON_URL,
  STATUS_URL,
} from '@zelto/experiences/insurance/codeSystems'
import type { EligibilityResponse } from '@zelto/wire/insurance'
import type { Check } from './checkCoverage'
import { toInstant, makeMeta, wrap } from './records'

/** The insurer's decision, as a code in each of three code systems. */
const toCodes = ({ isEligible, differing }: Check): Record<string, string> => {
  if (isEligible)
    return { [STATUS_URL]: 'Eligible', [REASON_URL]: 'Active coverage', [REASON_CODE_URL]: 'ACTIVE' }
  const isOtherBirthDate = differing.includes('dateOfBirth')
  return {
    [STATUS_URL]: 'Ineligible',
    [REASON_URL]: isOtherBirthDate ? 'Birth date does not match' : 'No active coverage',
    [REASON_CODE_URL]: isOtherBirthDate ? 'DOB_MISMATCH' : 'INACTIVE',
  }
}

/** The number that the API has for an official name. */
const OFFICIAL_NAME = 2

/** Converts an insurer's answer to the form that staff get. */
export const toEligibilityResponse = (
  check: Check,
  deploymentKey: string,
  time: number,
): EligibilityResponse => {
  const { onFile, coverage } = check
  return {
    id: wrap(randomUUID()),
    meta: makeMeta(time),
    outcome: {
      coding: Object.entries(toCodes(check)).map(([system, code]) => ({
        system: wrap(system),
        code: wrap(code),
      })),
    },
    contained: [
      {
        patient: {
          birthDate: onFile.dateOfBirth ? toInstant(onFile.dateOfBirth) : null,
          name: [
            {
              use: wrap(OFFICIAL_NAME),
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
