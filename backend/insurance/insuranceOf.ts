import { LARGEST_CARD } from '@zelto/experiences/insurance/isCardFile'
import type { ApplicantUser } from '@zelto/wire/enrollment'
import type { Coverage } from '@zelto/wire/insurance'
import { deploymentKeyOf } from '../enrollment/deployments'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import { HttpError } from '../server/HttpError'
import { checkCoverage } from './checkCoverage'
import type { Insurance } from './Insurance'
import { changeInsuredPerson, insuredPersonOf } from './insuredPerson'
import { toCoverage, type CoverageForm, makeCard, makeMeta } from './records'
import { sampleInsurance } from './sampleInsurance'
import { toEligibilityResponse } from './toEligibilityResponse'

/** A person's insurance. To change it, call the functions below, so that the insurer checks it again. */
export const insuranceOf = perPerson((person): Insurance => sampleInsurance(person))

/** How long the simulated insurer takes to respond. */
const RESPONSE_TIME_MS = 3000

/** Adds the insurer's response to the last change, if it's due by now. */
const addDueResponse = (person: Person) => {
  const insurance = insuranceOf(person)
  const time = (insurance.uncheckedSince ?? Infinity) + RESPONSE_TIME_MS
  if (Date.now() < time) return
  insurance.uncheckedSince = undefined
  const check = checkCoverage(insurance.coverages, insuredPersonOf(person))
  if (check) insurance.responses.unshift(toEligibilityResponse(check, deploymentKeyOf(person), time))
}

/** The responses of the insurer, the newest first. */
export const eligibilityResponsesOf = (person: Person) => {
  addDueResponse(person)
  return insuranceOf(person).responses
}

/** Changes a person's insurance, and lets the insurer check it again. */
const changeInsurance = <Result>(person: Person, change: (insurance: Insurance) => Result) => {
  addDueResponse(person)
  const insurance = insuranceOf(person)
  const result = change(insurance)
  insurance.uncheckedSince = Date.now()
  return result
}

/** Changes the insured person's name, birth date and similar data. Fields that are undefined stay as they are. */
export const saveInsuredPerson = (person: Person, changes: ApplicantUser) =>
  changeInsurance(person, insurance => {
    insurance.personVersion = String(Number(insurance.personVersion) + 1)
    return changeInsuredPerson(person, changes)
  })

export const createCoverage = (person: Person, entered: CoverageForm) =>
  changeInsurance(person, ({ coverages }) => {
    const coverage = toCoverage(entered)
    coverages.push(coverage)
    return coverage
  })

/** Replaces fields of a stored coverage. */
export const updateCoverage = (person: Person, id: string | null | undefined, fields: Coverage) =>
  changeInsurance(person, ({ coverages }) => {
    const coverage = coverages.find(each => each.id?.value === id)
    if (!coverage) throw new HttpError(404, 'There is no such coverage.')
    return Object.assign(coverage, fields, { id: coverage.id, order: coverage.order, meta: makeMeta() })
  })

/** Changes a stored coverage to what somebody has entered in a form. */
export const saveCoverageForm = (person: Person, coverage: Coverage, entered: CoverageForm) =>
  updateCoverage(person, coverage.id?.value, toCoverage(entered, coverage))

/** Adds a file with an insurance card to a coverage. */
export const addCard = async (person: Person, coverageId: unknown, file: unknown) => {
  const insurance = insuranceOf(person)
  if (!insurance.coverages.some(({ id }) => id?.value === coverageId))
    throw new HttpError(404, 'There is no such coverage.')
  if (!(file instanceof Blob)) throw new HttpError(422, 'A file is needed.')
  if (file.size > LARGEST_CARD) throw new HttpError(413, 'A file can have 25 MB.')
  const content = Buffer.from(await file.arrayBuffer())
  const card = makeCard(String(coverageId), file.type, content)
  insurance.cards.unshift(card)
  return card.reference
}
