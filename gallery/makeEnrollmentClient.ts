/*
 * Answers requests from a table of paths instead of a server. Each request first awaits `send`,
 * which thus decides how long it takes and whether it fails; then `get` looks up the path and
 * passes the query to its answer, and `post` checks an address. The list of calls, the invitees
 * and the confirmation share one `visit`, so they tell of the same call.
 */
import { type RestClient } from '@zelto/components/context/clients'
import { formatResponse } from '@zelto/utils/keyCase'
import { LAB_ORDER_OPTION } from '@zelto/utils/labOrderOption'
import { type NormalizedCoverage, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { type LabOptions } from '@zelto/wire/enrollment'
import { checkAddress } from '../backend/enrollment/addresses'
import { findPhysicians } from '../backend/enrollment/physicians'
import { confirmCall, listCalls, listInvitees } from '../backend/visits/callAnswers'

const visit = { id: 'sample', startsAt: new Date(2027, 2, 5, 10) }

/** What the portal answers about an applicant who is insured and has booked the visit, by path. */
const answers: Record<string, (query: Record<string, string>) => unknown> = {
  '/physicians': findPhysicians,
  '/normalized-coverages': () => [{ memberId: 'A1' }] satisfies NormalizedCoverage[],
  '/normalized_eligibility_responses': () =>
    ({ outcome: 'Eligible' }) satisfies NormalizedEligibilityResponse,
  '/scheduled_intake_calls': query => listCalls(query.event_type === 'cic' && visit),
  // The key is made from the id of the visit, here `/scheduled_intake_calls/sample/invitees`, so
  // both change together.
  [`/scheduled_intake_calls/${visit.id}/invitees`]: query =>
    listInvitees(visit, query.is_in_spanish === 'true', 'https://outside.example'),
  '/forms/intake-call-confirmation': () =>
    confirmCall(document.documentElement.lang === 'es' ? 'es' : 'en', visit.startsAt),
  '/lab_options': () => ({ labOptions: [{ optionId: LAB_ORDER_OPTION }] }) satisfies LabOptions,
}

/** Answers as the enrollment portal does, once `send` has ended. */
export const makeEnrollmentClient = (send: () => Promise<unknown>): RestClient => ({
  get: async address => {
    await send()
    const [path = '', query] = address.split('?')
    const answer = answers[path]
    if (!answer) throw new Error(`The gallery has no answer for ${path}`)
    // An address without `?` leaves `query` undefined, which gives an empty record; of a repeated
    // key the last value counts.
    return formatResponse(answer(Object.fromEntries(new URLSearchParams(query))))
  },
  // The path is ignored: whatever is posted is taken for an address to check.
  post: async (_, body) => {
    await send()
    return checkAddress(body)
  },
  patch: send,
})
