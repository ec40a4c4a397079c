import { findCurrentCoverage } from '@zelto/experiences/insurance/findCurrentCoverage'
import { formatResponse } from '@zelto/utils/keyCase'
import type { Coverage, EligibilityResponse, InsuranceCard } from '@zelto/wire/insurance'
import { sendSnakeCase } from '../enrollment/sendSnakeCase'
import type { Person } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { addCard, answersOf, createCoverage, enterCoverage, insuranceOf, updateCoverage } from './insuranceOf'
import { insuredUser } from './insuredUser'
import { DEPLOYMENTS, PAYORS } from './payers'
import { type Entered, wrap } from './records'

const API = '/api/v1'

/** The portal names the use of a name, where staff get a number. */
const forPortal = ({ contained, ...answer }: EligibilityResponse): EligibilityResponse => ({
  ...answer,
  contained: contained?.map(({ patient, ...record }) => ({
    ...record,
    ...(patient && {
      patient: { ...patient, name: patient.name?.map(name => ({ ...name, use: wrap('OFFICIAL') })) },
    }),
  })),
})

const formIn = (body: unknown) => {
  if (!(body instanceof FormData)) throw new Refusal(422, 'A form is needed.')
  return body
}

/** Its texts, by the names that coverages have for them. */
const enteredIn = (form: FormData, names: Record<keyof Entered, string>) =>
  Object.fromEntries(
    Object.entries(names).flatMap(([name, field]) => {
      const text = form.get(field)
      return typeof text === 'string' ? [[name, text]] : []
    }),
  ) as Entered

const addCards = async (person: Person, coverageId: unknown, form: FormData) => {
  for (const side of ['front', 'back']) if (form.has(side)) await addCard(person, coverageId, form.get(side))
}

/** What the scanner reads from every card. */
const SCANNED: InsuranceCard = {
  insuranceCarrier: 'Juniper Health Plan',
  insuranceMemberId: 'JHP300861',
  insuranceGroupId: 'G-118',
  issueDate: '2026-01-01',
}

/** Where the portal has its page for cards. */
const SCANNER = '/enrollment/insurance-card'

/** The insurance check and the card scanner of the enrollment portal's pages. */
export const insuranceCheck: Subject = {
  start: (app, { callerOf, mails }) => {
    app.get(`${API}/coverages`, async (request, reply) =>
      sendSnakeCase(reply, insuranceOf(callerOf(request)).coverages),
    )
    app.get(`${API}/eligibility_responses`, async (request, reply) =>
      sendSnakeCase(reply, answersOf(callerOf(request)).map(forPortal)),
    )
    app.get(`${API}/users/self`, async (request, reply) =>
      sendSnakeCase(reply, insuredUser(callerOf(request))),
    )
    app.get(`${API}/deployments`, async (request, reply) => {
      callerOf(request)
      return sendSnakeCase(
        reply,
        DEPLOYMENTS.map(({ key, ...deployment }) => ({ ...deployment, deploymentKey: key })),
      )
    })
    app.get(`${API}/deployment_payors`, async (request, reply) => {
      callerOf(request)
      return sendSnakeCase(reply, PAYORS)
    })

    app.post(`${API}/coverage`, async (request, reply) => {
      const entered = enteredIn(formIn(request.body), {
        memberId: 'member_id',
        planName: 'plan_name',
        groupId: 'group_id',
        organizationId: 'organization_id',
      })
      return sendSnakeCase(reply, createCoverage(callerOf(request), entered))
    })
    app.patch(`${API}/coverage`, async (request, reply) => {
      const coverage = formatResponse<Coverage>(request.body)
      return sendSnakeCase(reply, updateCoverage(callerOf(request), coverage.id?.value, coverage))
    })
    app.post(`${API}/document_reference`, async request => {
      const form = formIn(request.body)
      await addCards(callerOf(request), form.get('coverage_id'), form)
      return {}
    })

    app.post(`${API}/insurance_collection_sms`, async request => {
      callerOf(request)
      const { phone_number: to } = (request.body ?? {}) as { phone_number?: unknown }
      const { origin } = request.headers
      if (typeof to !== 'string' || !to.trim()) throw new Refusal(422, 'A phone number is needed.')
      if (!origin) throw new Refusal(400, 'Only a web page can ask for this.')
      mails.deliver({ to, text: 'Scan your insurance card', link: origin + SCANNER })
      return {}
    })
    app.post(`${API}/insurance_card`, async (request, reply) => {
      callerOf(request)
      const form = formIn(request.body)
      if (!(form.get('front') instanceof Blob && form.get('back') instanceof Blob))
        throw new Refusal(422, 'Photos of both sides are needed.')
      return sendSnakeCase(reply, SCANNED)
    })
    app.post(`${API}/insurance_info`, async request => {
      const person = callerOf(request)
      const form = formIn(request.body)
      const entered = enteredIn(form, {
        memberId: 'insurance_member_id',
        planName: 'insurance_carrier',
        groupId: 'insurance_group_id',
        organizationId: 'organization_id',
      })
      const held = findCurrentCoverage(insuranceOf(person).coverages)
      const coverage = held ? enterCoverage(person, held, entered) : createCoverage(person, entered)
      await addCards(person, coverage.id?.value, form)
      return {}
    })
  },
}
