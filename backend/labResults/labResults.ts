import type { DiagnosticReport, LabAttachmentAnswer, LabResultRequest } from '@zelto/wire/labResults'
import { personWith } from '../people'
import { Refusal } from '../server/refusal'
import type { Subject } from '../server/Subject'
import { addSet, labResultsOf, replaceSet } from './labResultsOf'

const readSet = (body: Partial<LabResultRequest> | null) => {
  if (!body?.lab_result?.result?.length) throw new Refusal(400, 'The set has no results.')
  return body.lab_result
}

/** What laboratories found out: staff read it, and type in the reports that come on paper. */
export const labResults: Subject = {
  start: (app, { people, staff }) => {
    const patientOf = ({ subject }: DiagnosticReport) =>
      personWith(people, subject?.reference?.replace('Patient/', ''))
    app.get<{ Querystring: { zelto_id?: string; issued_since_date?: string } }>(
      '/labs/lab_results',
      async request => {
        staff.of(request)
        const { zelto_id, issued_since_date: since } = request.query
        return labResultsOf(personWith(people, zelto_id)).sets.filter(
          ({ effectiveDateTime }) => !since || Date.parse(effectiveDateTime!) >= Date.parse(since),
        )
      },
    )
    app.get<{ Params: { id: string } }>('/labs/lab_result_attachment/:id', async (request, reply) => {
      staff.of(request)
      const file = people.map(person => labResultsOf(person).files.get(request.params.id)).find(Boolean)
      if (!file) throw new Refusal(404, 'There is no such file.')
      if (file.contentType !== 'text/html')
        return { content: [{ attachment: file }] } satisfies LabAttachmentAnswer
      return (
        reply
          .type('text/html')
          // Scripts of a report would run as a page of the website.
          .header('Content-Security-Policy', 'sandbox')
          .send(Buffer.from(file.data!, 'base64'))
      )
    })
    app.post<{ Body: Partial<LabResultRequest> | null }>('/labs/lab_results', async request => {
      staff.of(request)
      const set = readSet(request.body)
      return addSet(patientOf(set), set)
    })
    app.patch<{ Params: { id: string }; Body: Partial<LabResultRequest> | null }>(
      '/labs/lab_result/:id',
      async request => {
        staff.of(request)
        const set = readSet(request.body)
        const replaced = replaceSet(patientOf(set), request.params.id, set, request.body?.removed_attachments)
        if (!replaced) throw new Refusal(404, 'There is no such lab result.')
        return replaced
      },
    )
  },
}
