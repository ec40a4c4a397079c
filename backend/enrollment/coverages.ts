import { findCurrentCoverage } from '@zelto/experiences/insurance/findCurrentCoverage'
import type { SavedCoverage } from '@zelto/wire/eligibility'
import type { Coverage } from '@zelto/wire/insurance'
import { addCard, createCoverage, insuranceOf, saveCoverageForm } from '../insurance/insuranceOf'
import type { CoverageForm } from '../insurance/records'
import type { Person } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'

/** Converts a coverage to the simpler form that the app uses ("normalized coverage"). */
const normalize = (person: Person, { id, subscriberId, grouping, payor }: Coverage) => ({
  coverage_id: id!.value!,
  member_id: subscriberId?.value ?? '',
  insurance_carrier: payor?.[0]?.display?.value ?? grouping?.plan?.value ?? '',
  group_id: grouping?.group?.value ?? null,
  photos: insuranceOf(person).cards.filter(({ coverageId }) => coverageId === id!.value).length,
})

const toForm = ({ member_id, insurance_carrier, group_id }: Partial<SavedCoverage>): CoverageForm => ({
  memberId: member_id,
  planName: insurance_carrier,
  groupId: group_id,
})

const requireCoverage = (person: Person, coverageId: unknown) => {
  const coverage = insuranceOf(person).coverages.find(({ id }) => id?.value === coverageId)
  if (!coverage) throw new HttpError(404, 'There is no such coverage.')
  return coverage
}

/** Adds photos of an insurance card to the coverage that the form names. */
const addPhotos = async (person: Person, form: FormData) => {
  const id = form.get('coverage_id')
  const coverage = requireCoverage(person, id)
  for (const side of ['front', 'back']) if (form.has(side)) await addCard(person, id, form.get(side))
  return normalize(person, coverage)
}

const PATH = '/api/v1/normalized-coverages'

/** The insurance coverages that applicants enter in the app. */
export const coverages: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.get(PATH, async request => {
      const person = requirePerson(request)
      const all = insuranceOf(person).coverages
      const current = findCurrentCoverage(all)
      // The app uses the last one.
      const sorted = current ? [...all.filter(each => each !== current), current] : all
      return sorted.map(coverage => normalize(person, coverage))
    })

    app.post(PATH, async request => {
      const person = requirePerson(request)
      if (request.body instanceof FormData) return addPhotos(person, request.body)
      return normalize(person, createCoverage(person, toForm(request.body ?? {})))
    })

    app.patch(PATH, async request => {
      const person = requirePerson(request)
      const sent = (request.body ?? {}) as Partial<SavedCoverage>
      const coverage = requireCoverage(person, sent.coverage_id)
      // Fields that weren't sent stay as they are.
      const entered = toForm({ ...normalize(person, coverage), ...sent })
      return normalize(person, saveCoverageForm(person, coverage, entered))
    })
  },
}
