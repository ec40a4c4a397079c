import { readFileSync } from 'node:fs'
import type { Coverage } from '@zelto/wire/insurance'
import { type Person, timeAt } from '../people'
import { makePdf } from '../webPages/makePdf'
import { answerRecord } from './answerRecord'
import { checkCoverage } from './checkCoverage'
import type { Insurance } from './Insurance'
import { deploymentKeyOf, insuredUser } from './insuredUser'
import { coverageRecord, type Entered, makeCard, makeMeta, wrap } from './records'

const WEEK = 7

interface Sample {
  /** The one that counts comes first, however old it is. */
  coverages: Entered[]
  /** How many answers there are, one for each week. */
  answers: number
  cards: [type: string, file: string | undefined][]
}

const SAMPLES: Partial<Record<string, Sample>> = {
  'reversal@example.com': {
    coverages: [
      { planName: 'Juniper Health Plan', memberId: 'JHP204815', groupId: 'G-118' },
      { planName: 'Northfield Mutual', memberId: 'NM77301', groupId: 'G-40' },
    ],
    answers: 23,
    cards: [
      ['image/png', 'card.png'],
      ['application/pdf', undefined],
    ],
  },
  'diabetes@example.com': {
    coverages: [{ planName: 'Open Prairie Benefits', memberId: 'OP55903' }],
    answers: 1,
    cards: [['image/svg+xml', 'card.svg']],
  },
  'spanish@example.com': {
    coverages: [{ planName: 'Seguro Monte Claro', memberId: 'MC31071', groupId: 'G-7' }],
    answers: 1,
    cards: [],
  },
}

const readCard = (file: string | undefined) =>
  file ? readFileSync(new URL(file, import.meta.url)) : Buffer.from(makePdf('Juniper Health Plan'))

/** What an account starts with. The others have no insurance yet. */
export const sampleInsurance = (person: Person): Insurance => {
  const { coverages = [], answers = 0, cards = [] } = SAMPLES[person.sampleEmail] ?? {}
  const records = coverages.map((entered, index): Coverage => ({
    ...coverageRecord(entered),
    order: wrap(index),
    meta: makeMeta(+timeAt(WEEK * (answers + coverages.length - index), 9)),
  }))
  const check = checkCoverage(records, insuredUser(person))
  const answerBefore = (weeks: number) =>
    answerRecord(
      // Some weeks the insurer had the person down as not covered.
      { ...check!, isEligible: check!.isEligible && weeks % 5 !== 4 },
      deploymentKeyOf(person),
      +timeAt(1 + WEEK * weeks, 10),
    )
  return {
    coverages: records,
    answers: Array.from({ length: answers }, (_, weeks) => answerBefore(weeks)),
    cards: cards.map(([type, file], index) =>
      makeCard(records[0]!.id!.value!, type, readCard(file), +timeAt(WEEK * (index + 1), 11)),
    ),
    personVersion: '1',
  }
}
