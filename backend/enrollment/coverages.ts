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
import { addCard, createCoverage, enterCoverage, insuranceOf } from '../insurance/insuranceOf'
import { insuredUser } from '../insurance/insuredUser'
import type { Person } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { enrollmentOf } from './enrollmentOf'
import { sendSnakeCase } from './sendSnakeCase'

/** As the app knows it. */
const normalize = (person: Person, { id, subscriberId, grouping, payor }: Coverage) => ({
  coverage_id: id!.value!,
  member_id: subscriberId?.value ?? '',
  insurance_carrier: payor?.[0]?.display?.value ?? grouping?.plan?.value ?? '',
  group_id: grouping?.group?.value ?? null,
  photos: insuranceOf(person).cards.filter(({ coverageId }) => coverageId === id!.value).length,
})

const addPhotos = async (person: Person, form: FormData) => {
  const id = form.get('coverage_id')
  for (const side of ['front', 'back']) if (form.has(side)) await addCard(person, id, form.get(side))
  return normalize(
    person,
    insuranceOf(person).coverages.find(coverage => coverage.id?.value === id)!,
  )
}

const informationOf = (
  { gender }: ReturnType<typeof insuredUser>,
  { firstName, lastName, dateOfBirth, groupId, plan, memberId }: OnFile,
): EligibilityInformation => ({
  firstName,
  lastName,
  // The insurance writes days as people do.
  dateOfBirth: convertDate('yyyy-MM-dd', 'MM/dd/yyyy', dateOfBirth ?? ''),
  gender: gender && genderMap[gender],
  insuranceCarrier: plan,
  groupId,
  memberId,
})

const checkOf = (person: Person) => checkCoverage(insuranceOf(person).coverages, insuredUser(person))

/** Only an employer asks for it. */
export const needsInsurance = (person: Person) =>
  enrollmentOf(person).opsTasks?.deployment?.deploymentKey !== DTP_DEPLOYMENT_KEY
export const hasCoverage = (person: Person) => insuranceOf(person).coverages.length > 0
export const isEligible = (person: Person) => !!checkOf(person)?.isEligible

/** The insurances of applicants in the app, and whether they pay for the treatment. */
export const coverages: Subject = {
  start: (app, { callerOf }) => {
    const path = '/api/v1/normalized-coverages'
    app.get(path, async request => {
      const person = callerOf(request)
      const all = insuranceOf(person).coverages
      const current = findCurrentCoverage(all)
      // The app takes the last one.
      return [...all.filter(each => each !== current), ...(current ? [current] : [])].map(each =>
        normalize(person, each),
      )
    })

    const enteredIn = (sent: Partial<SavedCoverage>, held?: SavedCoverage) => {
      const { member_id, insurance_carrier, group_id } = { ...held, ...sent }
      return { memberId: member_id, planName: insurance_carrier, groupId: group_id }
    }
    app.post(path, async request => {
      const person = callerOf(request)
      if (request.body instanceof FormData) return addPhotos(person, request.body)
      return normalize(person, createCoverage(person, enteredIn((request.body ?? {}) as SavedCoverage)))
    })
    app.patch(path, async request => {
      const person = callerOf(request)
      const sent = (request.body ?? {}) as Partial<SavedCoverage>
      const coverage = insuranceOf(person).coverages.find(({ id }) => id?.value === sent.coverage_id)
      if (!coverage) throw new Refusal(404, 'There is no such coverage.')
      return normalize(person, enterCoverage(person, coverage, enteredIn(sent, normalize(person, coverage))))
    })

    app.get('/api/v1/normalized_eligibility_responses', async (request, reply) => {
      const person = callerOf(request)
      const check = checkOf(person)
      if (!check) throw new Refusal(404, 'The insurance has not answered yet.')
      const user = insuredUser(person)
      const answer: NormalizedEligibilityResponse = {
        outcome: check.isEligible ? 'Eligible' : 'Ineligible',
        discrepancies: check.differing.map(snakeCase),
        originalInformation: informationOf(user, check.entered),
        suggestedInformation: informationOf(user, check.onFile),
      }
      return sendSnakeCase(reply, answer)
    })
  },
}
