import { formatResponse } from '@zelto/utils/keyCase'
import type { CoverageDocumentReference } from '@zelto/wire/insurance'
import type { FastifyInstance } from 'fastify'
import { requirePersonById } from '../people'
import type { BackendContext } from '../server/context'
import { HttpError } from '../server/HttpError'
import { addCard, insuranceOf } from './insuranceOf'

/** A change of a card's status, by which staff remove it. */
interface Removal {
  zeltoId?: string
  documentReference?: CoverageDocumentReference
}

/**
 * Adds the routes with which staff see, add and remove the files of insurance cards. `requireSession` refuses everybody else. The
 * keys of the responses are in camel case, unlike those of the enrollment portal.
 */
export const addInsuranceCardRoutes = (app: FastifyInstance, { people, staffSessions }: BackendContext) => {
  app.get<{ Params: { id: string } }>('/coverage_document_references/:id', async request => {
    staffSessions.requireSession(request)
    return insuranceOf(requirePersonById(people, request.params.id)).cards.map(({ reference }) => reference)
  })
  app.get<{ Params: { id: string } }>('/get_document_reference_binary/:id', async (request, reply) => {
    staffSessions.requireSession(request)
    const cards = people.flatMap(person => insuranceOf(person).cards)
    const card = cards.find(({ reference }) => reference.id?.value === request.params.id)
    if (!card) throw new HttpError(404, 'There is no such file.')
    return reply.type(card.type || 'application/octet-stream').send(card.content)
  })
  app.post<{ Params: { id: string } }>('/coverage_document_reference/:id', async request => {
    const { csrfToken } = staffSessions.requireSession(request)
    const { body } = request
    if (!(body instanceof FormData) || body.get('csrf_token') !== csrfToken)
      throw new HttpError(403, 'This form does not come from a page of the website.')
    return addCard(requirePersonById(people, request.params.id), body.get('coverage_id'), body.get('file'))
  })
  app.patch<{ Params: { id: string } }>('/coverage_document_reference/:id', async request => {
    staffSessions.requireSession(request)
    const { zeltoId, documentReference } = formatResponse<Removal>(request.body)
    const { cards } = insuranceOf(requirePersonById(people, zeltoId))
    const card = cards.find(({ reference }) => reference.id?.value === request.params.id)
    if (!card) throw new HttpError(404, 'There is no such file.')
    card.reference = { ...card.reference, status: documentReference?.status }
    return card.reference
  })
}
