import { randomUUID } from 'node:crypto'
import { DTP_DEPLOYMENT_KEY } from '@zelto/experiences/contentIds'
import { genderMap } from '@zelto/experiences/eligibility/genders'
import { convertDate } from '@zelto/utils/dates'
import type {
  EligibilityInformation,
  NormalizedEligibilityResponse,
  SavedCoverage,
} from '@zelto/wire/eligibility'
import type { Person } from '../people'
import { personData } from '../personData'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { enrollmentOf } from './enrollmentOf'
import { sendSnakeCase } from './sendSnakeCase'

type Coverage = SavedCoverage & { photos: number }

const coveragesOf = personData((): Coverage[] => [])

/** What the insurance has on file of those whose member id ends with 2. It writes days as people do. */
const BIRTH_DATE_ON_FILE = '04/12/1961'

const LATER_FIELDS = ['member_id', 'insurance_carrier', 'group_id'] as const

/** With the fields that were sent. */
const update = (coverage: Coverage, sent: Partial<SavedCoverage>) => {
  for (const field of LATER_FIELDS) if (sent[field] !== undefined) coverage[field] = String(sent[field] ?? '')
  return coverage
}

const addPhotos = (person: Person, form: FormData) => {
  const coverage = coveragesOf(person).find(each => each.coverage_id === form.get('coverage_id'))
  if (!coverage) throw new Refusal(404, 'There is no such coverage.')
  coverage.photos = ['front', 'back'].filter(side => form.get(side) instanceof Blob).length
  return coverage
}

/** What the insurance answers. The last digit of the member id decides. */
const checkCoverage = (person: Person): NormalizedEligibilityResponse | undefined => {
  const coverage = coveragesOf(person).at(-1)
  const digit = coverage?.member_id.at(-1)
  if (!coverage || digit === '4') return undefined
  const { firstName, lastName, dateOfBirth, gender } = enrollmentOf(person).user!
  const originalInformation: EligibilityInformation = {
    firstName,
    lastName,
    dateOfBirth: convertDate('yyyy-MM-dd', 'MM/dd/yyyy', dateOfBirth ?? ''),
    gender: gender && genderMap[gender],
    insuranceCarrier: coverage.insurance_carrier,
    groupId: coverage.group_id,
    memberId: coverage.member_id,
  }
  const differs = digit === '2' && originalInformation.dateOfBirth !== BIRTH_DATE_ON_FILE
  return {
    outcome: digit === '3' || differs ? 'Ineligible' : 'Eligible',
    discrepancies: differs ? ['date_of_birth'] : [],
    originalInformation,
    suggestedInformation: differs
      ? { ...originalInformation, dateOfBirth: BIRTH_DATE_ON_FILE }
      : originalInformation,
  }
}

/** Only an employer asks for it. */
export const needsInsurance = (person: Person) =>
  enrollmentOf(person).opsTasks?.deployment?.deploymentKey !== DTP_DEPLOYMENT_KEY
export const hasCoverage = (person: Person) => coveragesOf(person).length > 0
export const isEligible = (person: Person) => checkCoverage(person)?.outcome === 'Eligible'

/** The insurances of applicants, and whether they pay for the treatment. */
export const coverages: Subject = {
  start: (app, { callerOf }) => {
    const path = '/api/v1/normalized-coverages'
    app.get(path, async request => coveragesOf(callerOf(request)))

    app.post(path, async request => {
      const person = callerOf(request)
      if (request.body instanceof FormData) return addPhotos(person, request.body)
      const coverage = {
        coverage_id: randomUUID(),
        member_id: '',
        insurance_carrier: '',
        group_id: null,
        photos: 0,
      }
      coveragesOf(person).push(coverage)
      return update(coverage, (request.body ?? {}) as Partial<SavedCoverage>)
    })
    app.patch(path, async request => {
      const sent = (request.body ?? {}) as Partial<SavedCoverage>
      const coverage = coveragesOf(callerOf(request)).find(each => each.coverage_id === sent.coverage_id)
      if (!coverage) throw new Refusal(404, 'There is no such coverage.')
      return update(coverage, sent)
    })

    app.get('/api/v1/normalized_eligibility_responses', async (request, reply) => {
      const answer = checkCoverage(callerOf(request))
      if (!answer) throw new Refusal(404, 'The insurance has not answered yet.')
      return sendSnakeCase(reply, answer)
    })
  },
}
