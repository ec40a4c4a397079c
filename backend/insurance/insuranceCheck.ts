import { findCurrentCoverage } from '@zelto/experiences/insurance/findCurrentCoverage'
import { formatResponse } from '@zelto/utils/keyCase'
import type { Coverage, EligibilityResponse, InsuranceCard } from '@zelto/wire/insurance'
import { sendSnakeCase } from '../enrollment/sendSnakeCase'
import type { Person } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import {
  addCard,
  eligibilityResponsesOf,
  createCoverage,
  saveCoverageForm,
  insuranceOf,
  updateCoverage,
} from './insuranceOf'
import { insuredPersonOf } from './insuredPerson'
import { DEPLOYMENTS, PAYORS } from './payers'
import { type CoverageForm, wrap } from './records'

const API = '/api/v1'

/** Converts a response to the form of the enrollment portal. There, the `use` of a name is a word, and not a number. */
const toPortalResponse = ({ contained, ...answer }: EligibilityResponse): EligibilityResponse => ({
  ...answer,
  contained: contained?.map(({ patient, ...record }) => ({
    ...record,
    ...(patient && {
      patient: { ...patient, name: patient.name?.map(name => ({ ...name, use: wrap('OFFICIAL') })) },
    }),
  })),
})

/** Returns the form in a request's body, or refuses the request if there is none. */
const requireForm = (body: unknown) => {
  if (!(body instanceof FormData)) throw new HttpError(422, 'A form is needed.')
  return body
}

/** Reads a coverage from a form. `names` are the names of the form's fields. Fields that weren't sent are left out. */
const readCoverageForm = (form: FormData, names: Record<keyof CoverageForm, string>) =>
  Object.fromEntries(
    Object.entries(names).flatMap(([name, field]) => {
      const text = form.get(field)
      return typeof text === 'string' ? [[name, text]] : []
    }),
  ) as CoverageForm

const addCards = async (person: Person, coverageId: unknown, form: FormData) => {
  for (const side of ['front', 'back']) if (form.has(side)) await addCard(person, coverageId, form.get(side))
}

/** The simulated scanner reads the same data from every card. */
const SCANNED_CARD: InsuranceCard = {
  insuranceCarrier: 'Juniper Health Plan',
  insuranceMemberId: 'JHP300861',
  insuranceGroupId: 'G-118',
  issueDate: '2026-01-01',
}

/** The path of the portal's page with the card scanner. */
const SCANNER_PATH = '/enrollment/insurance-card'

/** The insurance check and the card scanner of the enrollment portal's pages. */
export const insuranceCheck: Feature = {
  addRoutes: (app, { requirePerson, mails }) => {
    app.get(`${API}/coverages`, async (request, reply) =>
      sendSnakeCase(reply, insuranceOf(requirePerson(request)).coverages),
    )
    app.get(`${API}/eligibility_responses`, async (request, reply) =>
      sendSnakeCase(reply, eligibilityResponsesOf(requirePerson(request)).map(toPortalResponse)),
    )
    app.get(`${API}/users/self`, async (request, reply) =>
      sendSnakeCase(reply, insuredPersonOf(requirePerson(request))),
    )
    app.get(`${API}/deployments`, async (request, reply) => {
      requirePerson(request)
      return sendSnakeCase(
        reply,
        DEPLOYMENTS.map(({ key, ...deployment }) => ({ ...deployment, deploymentKey: key })),
      )
    })
    app.get(`${API}/deployment_payors`, async (request, reply) => {
      requirePerson(request)
      return sendSnakeCase(reply, PAYORS)
    })

    app.post(`${API}/coverage`, async (request, reply) => {
      const entered = readCoverageForm(requireForm(request.body), {
        memberId: 'member_id',
        planName: 'plan_name',
        groupId: 'group_id',
        organizationId: 'organization_id',
      })
      return sendSnakeCase(reply, createCoverage(requirePerson(request), entered))
    })
    app.patch(`${API}/coverage`, async (request, reply) => {
      const coverage = formatResponse<Coverage>(request.body)
      return sendSnakeCase(reply, updateCoverage(requirePerson(request), coverage.id?.value, coverage))
    })
    app.post(`${API}/document_reference`, async request => {
      const form = requireForm(request.body)
      await addCards(requirePerson(request), form.get('coverage_id'), form)
      return {}
    })

    app.post(`${API}/insurance_collection_sms`, async request => {
      requirePerson(request)
      const { phone_number: to } = (request.body ?? {}) as { phone_number?: unknown }
      const { origin } = request.headers
      if (typeof to !== 'string' || !to.trim()) throw new HttpError(422, 'A phone number is needed.')
      if (!origin) throw new HttpError(400, 'Only a web page can ask for this.')
      mails.send({ to, text: 'Scan your insurance card', link: origin + SCANNER_PATH })
      return {}
    })
    app.post(`${API}/insurance_card`, async (request, reply) => {
      requirePerson(request)
      const form = requireForm(request.body)
      if (!(form.get('front') instanceof Blob && form.get('back') instanceof Blob))
        throw new HttpError(422, 'Photos of both sides are needed.')
      return sendSnakeCase(reply, SCANNED_CARD)
    })
    app.post(`${API}/insurance_info`, async request => {
      const person = requirePerson(request)
      const form = requireForm(request.body)
      const entered = readCoverageForm(form, {
        memberId: 'insurance_member_id',
        planName: 'insurance_carrier',
        groupId: 'insurance_group_id',
        organizationId: 'organization_id',
      })
      const stored = findCurrentCoverage(insuranceOf(person).coverages)
      const coverage = stored ? saveCoverageForm(person, stored, entered) : createCoverage(person, entered)
      await addCards(person, coverage.id?.value, form)
      return {}
    })
  },
}
