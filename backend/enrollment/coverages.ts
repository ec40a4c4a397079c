import { DTP_DEPLOYMENT_KEY } from '@zelto/experiences/contentIds'
import { genderMap } from '@zelto/experiences/eligibility/genders'
import { findCurrentCoverage } from '@zelto/experiences/insurance/findCurrentCoverage'
import { convertDate } from '@zelto/utils/dates'
import { snakeCase } from '@zelto/utils/keyCase'
import type {
  EligibilityInformation,
  NormalizedEligibilityResponse,
  SavedCoverage,
} from '@zelto/wire/eligibility'
import type { Coverage } from '@zelto/wire/insurance'
import { checkCoverage, type OnFile } from '../insurance/checkCoverage'
import { addCard, createCoverage, saveCoverageForm, insuranceOf } from '../insurance/insuranceOf'
import { insuredPersonOf } from '../insurance/insuredPerson'
import type { CoverageForm } from '../insurance/records'
import type { Person } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { requireEnrollment } from './requireEnrollment'
import { sendSnakeCase } from './sendSnakeCase'

/** Converts a coverage to the simpler form that the app uses ("normalized coverage"). */
const normalize = (person: Person, { id, subscriberId, grouping, payor }: Coverage) => ({
  coverage_id: id!.value!,
  member_id: subscriberId?.value ?? '',
  insurance_carrier: payor?.[0]?.display?.value ?? grouping?.plan?.value ?? '',
  group_id: grouping?.group?.value ?? null,
  photos: insuranceOf(person).cards.filter(({ coverageId }) => coverageId === id!.value).length,
})

/** Adds photos of an insurance card to the coverage that the form names. */
const addPhotos = async (person: Person, form: FormData) => {
  const id = form.get('coverage_id')
  for (const side of ['front', 'back']) if (form.has(side)) await addCard(person, id, form.get(side))
  return normalize(
    person,
    insuranceOf(person).coverages.find(coverage => coverage.id?.value === id)!,
  )
}

/** What an applicant has entered, or what the insurer has on file, in the form of the API. */
const toEligibilityInformation = (
  { gender }: ReturnType<typeof insuredPersonOf>,
  { firstName, lastName, dateOfBirth, groupId, plan, memberId }: OnFile,
): EligibilityInformation => ({
  firstName,
  lastName,
  // Here the API has dates such as "08/30/1966".
  dateOfBirth: convertDate('yyyy-MM-dd', 'MM/dd/yyyy', dateOfBirth ?? ''),
  gender: gender && genderMap[gender],
  insuranceCarrier: plan,
  groupId,
  memberId,
})

/** What the insurer says about a person. Undefined if it hasn't answered yet. */
const checkOf = (person: Person) => checkCoverage(insuranceOf(person).coverages, insuredPersonOf(person))

/** People who pay for the treatment themselves ("direct to patient") need no insurance. All others take part through an employer. */
export const needsInsurance = (person: Person) =>
  requireEnrollment(person).opsTasks?.deployment?.deploymentKey !== DTP_DEPLOYMENT_KEY
export const hasCoverage = (person: Person) => insuranceOf(person).coverages.length > 0
export const isEligible = (person: Person) => !!checkOf(person)?.isEligible

/** The insurance coverages that applicants enter in the app, and whether the insurer accepts them. */
export const coverages: Feature = {
  addRoutes: (app, { requirePerson }) => {
    const path = '/api/v1/normalized-coverages'
    app.get(path, async request => {
      const person = requirePerson(request)
      const all = insuranceOf(person).coverages
      const current = findCurrentCoverage(all)
      // The app uses the last one.
      return [...all.filter(each => each !== current), ...(current ? [current] : [])].map(each =>
        normalize(person, each),
      )
    })

    const toForm = (sent: Partial<SavedCoverage>, stored?: SavedCoverage): CoverageForm => {
      const { member_id, insurance_carrier, group_id } = { ...stored, ...sent }
      return { memberId: member_id, planName: insurance_carrier, groupId: group_id }
    }
    app.post(path, async request => {
      const person = requirePerson(request)
      if (request.body instanceof FormData) return addPhotos(person, request.body)
      return normalize(person, createCoverage(person, toForm((request.body ?? {}) as SavedCoverage)))
    })
    app.patch(path, async request => {
      const person = requirePerson(request)
      const sent = (request.body ?? {}) as Partial<SavedCoverage>
      const coverage = insuranceOf(person).coverages.find(({ id }) => id?.value === sent.coverage_id)
      if (!coverage) throw new HttpError(404, 'There is no such coverage.')
      return normalize(person, saveCoverageForm(person, coverage, toForm(sent, normalize(person, coverage))))
    })

    app.get('/api/v1/normalized_eligibility_responses', async (request, reply) => {
      const person = requirePerson(request)
      const check = checkOf(person)
      if (!check) throw new HttpError(404, 'The insurance has not answered yet.')
      const user = insuredPersonOf(person)
      const answer: NormalizedEligibilityResponse = {
        outcome: check.isEligible ? 'Eligible' : 'Ineligible',
        discrepancies: check.differing.map(snakeCase),
        originalInformation: toEligibilityInformation(user, check.entered),
        suggestedInformation: toEligibilityInformation(user, check.onFile),
      }
      return sendSnakeCase(reply, answer)
    })
  },
}
