import { LARGEST_CARD } from '@zelto/experiences/insurance/isCardFile'
import type { ApplicantUser } from '@zelto/wire/enrollment'
import type { Coverage } from '@zelto/wire/insurance'
import type { Person } from '../people'
import { personData } from '../personData'
import { Refusal } from '../server/refusal'
import { answerRecord } from './answerRecord'
import { checkCoverage } from './checkCoverage'
import type { Insurance } from './Insurance'
import { changeInsuredUser, deploymentKeyOf, insuredUser } from './insuredUser'
import { coverageRecord, type Entered, makeCard, makeMeta } from './records'
import { sampleInsurance } from './sampleInsurance'

export const insuranceOf = personData((person): Insurance => sampleInsurance(person))

/** How long an insurer takes. */
const ANSWER_MS = 3000

/** Adds the answer that has come since somebody last looked. */
const receiveAnswer = (person: Person) => {
  const insurance = insuranceOf(person)
  const time = (insurance.savedAt ?? Infinity) + ANSWER_MS
  if (Date.now() < time) return
  insurance.savedAt = undefined
  const check = checkCoverage(insurance.coverages, insuredUser(person))
  if (check) insurance.answers.unshift(answerRecord(check, deploymentKeyOf(person), time))
}

export const answersOf = (person: Person) => {
  receiveAnswer(person)
  return insuranceOf(person).answers
}

/** Everything that changes what the insurer is asked goes through here. */
const changeInsurance = <Result>(person: Person, change: (insurance: Insurance) => Result) => {
  receiveAnswer(person)
  const insurance = insuranceOf(person)
  const result = change(insurance)
  insurance.savedAt = Date.now()
  return result
}

/** Changes the insured person's own data, where they are given. */
export const changePerson = (person: Person, changes: ApplicantUser) =>
  changeInsurance(person, insurance => {
    insurance.personVersion = String(Number(insurance.personVersion) + 1)
    return changeInsuredUser(person, changes)
  })

export const createCoverage = (person: Person, entered: Entered) =>
  changeInsurance(person, ({ coverages }) => {
    const coverage = coverageRecord(entered)
    coverages.push(coverage)
    return coverage
  })

/** Puts the fields in place of those of the stored record. */
export const updateCoverage = (person: Person, id: string | null | undefined, fields: Coverage) =>
  changeInsurance(person, ({ coverages }) => {
    const coverage = coverages.find(each => each.id?.value === id)
    if (!coverage) throw new Refusal(404, 'There is no such coverage.')
    return Object.assign(coverage, fields, { id: coverage.id, order: coverage.order, meta: makeMeta() })
  })

export const enterCoverage = (person: Person, coverage: Coverage, entered: Entered) =>
  updateCoverage(person, coverage.id?.value, coverageRecord(entered, coverage))

export const addCard = async (person: Person, coverageId: unknown, file: unknown) => {
  const insurance = insuranceOf(person)
  if (!insurance.coverages.some(({ id }) => id?.value === coverageId))
    throw new Refusal(404, 'There is no such coverage.')
  if (!(file instanceof Blob)) throw new Refusal(422, 'A file is needed.')
  if (file.size > LARGEST_CARD) throw new Refusal(413, 'A file can have 25 MB.')
  const content = Buffer.from(await file.arrayBuffer())
  const card = makeCard(String(coverageId), file.type, content)
  insurance.cards.unshift(card)
  return card.reference
}
