import { randomUUID } from 'node:crypto'
import {
  DEPLOYMENT_KEY_URL,
  REASON_CODE_URL,
  REASON_URL,
  STATUS_URL,
} from '@zelto/experiences/insurance/codeSystems'
import type { EligibilityResponse } from '@zelto/wire/insurance'
import type { Check } from './checkCoverage'
import { instant, makeMeta, wrap } from './records'

const outcomeOf = ({ isEligible, differing }: Check) => {
  if (isEligible) return ['Eligible', 'Active coverage', 'ACTIVE']
  if (differing.includes('dateOfBirth')) return ['Ineligible', 'Birth date does not match', 'DOB_MISMATCH']
  return ['Ineligible', 'No active coverage', 'INACTIVE']
}

/** The answer of an insurer, as staff get it. */
export const answerRecord = (check: Check, deploymentKey: string, time: number): EligibilityResponse => {
  const { onFile, coverage } = check
  const systems = [STATUS_URL, REASON_URL, REASON_CODE_URL]
  return {
    id: wrap(randomUUID()),
    meta: makeMeta(time),
    outcome: {
      coding: outcomeOf(check).map((code, i) => ({ system: wrap(systems[i]!), code: wrap(code) })),
    },
    contained: [
      {
        patient: {
          birthDate: onFile.dateOfBirth ? instant(onFile.dateOfBirth) : null,
          name: [
            {
              use: wrap(2),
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
