import { parseISO } from '@zelto/utils/dates'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { collectionDateOf } from '../../labResults/model/collectionDay'

export const labCategory = {
  coding: [{ code: 'LAB', display: 'Laboratory', system: 'http://hl7.org/fhir/v2/0074' }],
}

/**
 * A report as it is sent. The patient, the day and the laboratory stand in each of its records. No form can be saved without
 * a day. The website gives each record an id, and returns as `related` what it gets as `hasMember`.
 */
export const toRequest = (report: DiagnosticReport, zeltoId: string): DiagnosticReport => {
  const issued = parseISO(collectionDateOf(report)).toISOString()
  const subject = { reference: `Patient/${zeltoId}` }
  const laboratory = report.performer?.[0]?.actor

  const toSent = ({ related, ...observation }: LabObservation): LabObservation => ({
    resourceType: 'Observation',
    status: 'final',
    category: [labCategory],
    ...observation,
    id: undefined,
    subject,
    issued,
    effectiveDateTime: issued,
    performer: laboratory && [laboratory],
    hasMember: related?.map(toSent),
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
    result: report.result?.map(toSent),
  }
}
