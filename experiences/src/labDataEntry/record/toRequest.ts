import { parseISO } from '@zelto/utils/dates'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { collectionDateOf } from '../../labResults/model/collectionDay'

/** The FHIR category of laboratory results. */
export const labCategory = {
  coding: [{ code: 'LAB', display: 'Laboratory', system: 'http://hl7.org/fhir/v2/0074' }],
}

/**
 * Returns a report in the format of a request. Each panel and value repeats the patient, the date and the laboratory. The
 * report needs a date, or this throws: the form can't be saved without one.
 */
export const toRequest = (report: DiagnosticReport, zeltoId: string): DiagnosticReport => {
  const issued = parseISO(collectionDateOf(report)).toISOString()
  const subject = { reference: `Patient/${zeltoId}` }
  const laboratory = report.performer?.[0]?.actor

  // Requests have the values of a panel in `hasMember`, while the website returns them in `related`.
  const toObservationRequest = ({ related, ...observation }: LabObservation): LabObservation => ({
    resourceType: 'Observation',
    status: 'final',
    category: [labCategory],
    ...observation,
    // The website creates a new id for each record that it stores.
    id: undefined,
    subject,
    issued,
    effectiveDateTime: issued,
    performer: laboratory && [laboratory],
    hasMember: related?.map(toObservationRequest),
  })
  return {
    resourceType: 'DiagnosticReport',
    id: report.id,
    status: 'final',
    category: labCategory,
    code: { coding: [] },
    issued,
    effective: issued,
    subject,
    performer: report.performer,
    contained: report.contained,
    presentedForm: report.presentedForm,
    result: report.result?.map(toObservationRequest),
  }
}
