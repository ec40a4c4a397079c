import { formatResponse } from '@zelto/utils/keyCase'
import type { CoverageDocumentReference } from '@zelto/wire/insurance'
import type { FastifyInstance } from 'fastify'
import { personWith } from '../people'
import type { BackendContext } from '../server/context'
import { Refusal } from '../server/refusal'
import { addCard, insuranceOf } from './insuranceOf'

interface Removal {
  zeltoId?: string
  documentReference?: CoverageDocumentReference
}

/** The files of insurance cards. The page's own calls read these answers, so their keys are in camel case. */
export const serveInsuranceCards = (app: FastifyInstance, { people, staff }: BackendContext) => {
  app.get<{ Params: { id: string } }>('/coverage_document_references/:id', async request => {
    staff.of(request)
    return insuranceOf(personWith(people, request.params.id)).cards.map(({ reference }) => reference)
  })
  app.get<{ Params: { id: string } }>('/get_document_reference_binary/:id', async (request, reply) => {
    staff.of(request)
    const cards = people.flatMap(person => insuranceOf(person).cards)
    const card = cards.find(({ reference }) => reference.id?.value === request.params.id)
    if (!card) throw new Refusal(404, 'There is no such file.')
    return reply.type(card.type || 'application/octet-stream').send(card.content)
  })
  app.post<{ Params: { id: string } }>('/coverage_document_reference/:id', async request => {
    const { csrfToken } = staff.of(request)
    const { body } = request
    if (!(body instanceof FormData) || body.get('csrf_token') !== csrfToken)
      throw new Refusal(403, 'This form does not come from a page of the website.')
    return addCard(personWith(people, request.params.id), body.get('coverage_id'), body.get('file'))
  })
  app.patch<{ Params: { id: string } }>('/coverage_document_reference/:id', async request => {
    staff.of(request)
    const { zeltoId, documentReference } = formatResponse<Removal>(request.body)
    const { cards } = insuranceOf(personWith(people, zeltoId))
    const card = cards.find(({ reference }) => reference.id?.value === request.params.id)
    if (!card) throw new Refusal(404, 'There is no such file.')
    card.reference = { ...card.reference, status: documentReference?.status }
    return card.reference
  })
}
