import { readFileSync } from 'node:fs'
import type { Coverage } from '@zelto/wire/insurance'
import { deploymentKeyOf } from '../enrollment/deployments'
import type { Person } from '../people'
import { timeDaysAgo } from '../sampleDates'
import { makePdf } from '../webPages/makePdf'
import { checkCoverage } from './checkCoverage'
import type { Insurance } from './Insurance'
import { insuredPersonOf } from './insuredPerson'
import { toCoverage, type CoverageForm, makeCard, makeMeta, wrap } from './records'
import { toEligibilityResponse } from './toEligibilityResponse'

const DAYS_PER_WEEK = 7

interface Sample {
  /** The current coverage comes first. */
  coverages: CoverageForm[]
  /** The number of responses from the insurer, one for each of the last weeks. */
  responses: number
  /** Without a file, a PDF is created. */
  cards: [type: string, file: string | undefined][]
}

const SAMPLES: Partial<Record<string, Sample>> = {
  'reversal@example.com': {
    coverages: [
      { planName: 'Juniper Health Plan', memberId: 'JHP204815', groupId: 'G-118' },
      { planName: 'Northfield Mutual', memberId: 'NM77301', groupId: 'G-40' },
    ],
    responses: 23,
    cards: [
      ['image/png', 'card.png'],
      ['application/pdf', undefined],
    ],
  },
  'diabetes@example.com': {
    coverages: [{ planName: 'Open Prairie Benefits', memberId: 'OP55903' }],
    responses: 1,
    cards: [['image/svg+xml', 'card.svg']],
  },
  'spanish@example.com': {
    coverages: [{ planName: 'Seguro Monte Claro', memberId: 'MC31071', groupId: 'G-7' }],
    responses: 1,
    cards: [],
  },
}

const readCard = (file: string | undefined) =>
  file ? readFileSync(new URL(file, import.meta.url)) : Buffer.from(makePdf('Juniper Health Plan'))

/** The insurance with which an account starts. Accounts without a sample have none. */
export const sampleInsurance = (person: Person): Insurance => {
  const { coverages = [], responses = 0, cards = [] } = SAMPLES[person.sampleEmail] ?? {}
  const records = coverages.map((entered, index): Coverage => ({
    ...toCoverage(entered),
    order: wrap(index),
    meta: makeMeta(+timeDaysAgo(DAYS_PER_WEEK * (responses + coverages.length - index), 9)),
  }))
  const check = checkCoverage(records, insuredPersonOf(person))
  const createResponse = (weeks: number) =>
    toEligibilityResponse(
      // In every fifth week, the insurer didn't accept the person.
      { ...check!, isEligible: check!.isEligible && weeks % 5 !== 4 },
      deploymentKeyOf(person),
      +timeDaysAgo(1 + DAYS_PER_WEEK * weeks, 10),
    )
  return {
    coverages: records,
    responses: Array.from({ length: responses }, (_, weeks) => createResponse(weeks)),
    cards: cards.map(([type, file], index) =>
      makeCard(records[0]!.id!.value!, type, readCard(file), +timeDaysAgo(DAYS_PER_WEEK * (index + 1), 11)),
    ),
    personVersion: '1',
  }
}
