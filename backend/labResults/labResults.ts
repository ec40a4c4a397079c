import type { DiagnosticReport, LabAttachmentAnswer, LabResultRequest } from '@zelto/wire/labResults'
import { requirePersonById } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { addSet, labResultsOf, replaceSet } from './labResultsOf'

/** Returns the set of results in a request, or refuses it if there are none. */
const requireSet = (body: Partial<LabResultRequest> | null) => {
  if (!body?.lab_result?.result?.length) throw new HttpError(400, 'The set has no results.')
  return body.lab_result
}

/** The lab results of patients. Staff read them, and enter those that come on paper. `requireSession` refuses everybody else. */
export const labResults: Feature = {
  addRoutes: (app, { people, staffSessions }) => {
    const patientOf = ({ subject }: DiagnosticReport) =>
      requirePersonById(people, subject?.reference?.replace('Patient/', ''))
    app.get<{ Querystring: { zelto_id?: string; issued_since_date?: string } }>(
      '/labs/lab_results',
      async request => {
        staffSessions.requireSession(request)
        const { zelto_id, issued_since_date: since } = request.query
        return labResultsOf(requirePersonById(people, zelto_id)).sets.filter(
          ({ effectiveDateTime }) => !since || Date.parse(effectiveDateTime!) >= Date.parse(since),
        )
      },
    )
    app.get<{ Params: { id: string } }>('/labs/lab_result_attachment/:id', async (request, reply) => {
      staffSessions.requireSession(request)
      const file = people
        .map(person => labResultsOf(person).files.get(request.params.id))
        .find(each => each !== undefined)
      if (!file) throw new HttpError(404, 'There is no such file.')
      if (file.contentType !== 'text/html')
        return { content: [{ attachment: file }] } satisfies LabAttachmentAnswer
      return (
        reply
          .type('text/html')
          // Without this, scripts in a report could do everything that the staff's pages can do.
          .header('Content-Security-Policy', 'sandbox')
          .send(Buffer.from(file.data!, 'base64'))
      )
    })
    app.post<{ Body: Partial<LabResultRequest> | null }>('/labs/lab_results', async request => {
      staffSessions.requireSession(request)
      const set = requireSet(request.body)
      return addSet(patientOf(set), set)
    })
    app.patch<{ Params: { id: string }; Body: Partial<LabResultRequest> | null }>(
      '/labs/lab_result/:id',
      async request => {
        staffSessions.requireSession(request)
        const set = requireSet(request.body)
        const replaced = replaceSet(patientOf(set), request.params.id, set, request.body?.removed_attachments)
        if (!replaced) throw new HttpError(404, 'There is no such lab result.')
        return replaced
      },
    )
  },
}
