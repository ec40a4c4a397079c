import type { PanelQuestionnaire } from '@zelto/experiences/labDataEntry/questionnaires/buildQuestionnaire'
import { questionsOf } from '@zelto/experiences/labDataEntry/questionnaires/questionsOf'
import { startOfDay } from '@zelto/utils/days'
import type { DiagnosticReport, LabAttachment, LabObservation } from '@zelto/wire/labResults'
import type { LabOrganization, Practitioner } from '@zelto/wire/staffPatient'
import { timeDaysAgo } from '../sampleDates'

// Creates lab results in the format of FHIR, a standard for medical data.

/** Reports with an identifier from here were sent by a laboratory, and not typed in by staff. */
const NETWORK = 'https://labs.example.com/orders'

export type LabValue = number | string | Pick<LabObservation, 'valueRatio' | 'valueRange' | 'valueBoolean'>

const toValueField = (value: LabValue, unit?: string) => {
  if (typeof value === 'object') return value
  return typeof value === 'string' ? { valueString: value } : { valueQuantity: { value, unit } }
}

/** A single result. `code` is the code of LOINC, a catalogue of lab tests. */
export const analyte = (code: string, text: string, value: LabValue, unit?: string): LabObservation => ({
  resourceType: 'Observation',
  code: { text, coding: [{ system: 'http://loinc.org', code, display: text }] },
  ...toValueField(value, unit),
})

/** A group of results, as staff enter it in a form. `values` has the answers to the form's questions by their LOINC codes. */
export const panel = (
  questionnaire: PanelQuestionnaire,
  values: Record<string, LabValue>,
): LabObservation => ({
  resourceType: 'Observation',
  code: { text: questionnaire.item[0].text, coding: questionnaire.item[0].code },
  related: questionsOf(questionnaire).flatMap(({ code, text = '', extension }) => {
    const loincCode = code?.[0]?.code ?? ''
    const value = values[loincCode]
    const unit = extension?.[0]?.valueCoding?.display
    return value === undefined ? [] : [analyte(loincCode, text, value, unit)]
  }),
})

/** A group of results for which staff have no form, because only laboratories send it. */
export const otherPanel = (text: string, ...related: LabObservation[]): LabObservation => ({
  resourceType: 'Observation',
  code: { text },
  related,
})

export const file = (title: string, contentType: string, content: string | Buffer): LabAttachment => ({
  title,
  contentType,
  data: Buffer.from(content).toString('base64'),
})

/** A report, which contains the results of one visit to a laboratory. */
export interface LabReport {
  daysAgo: number
  /** For results that a laboratory has sent itself, and nobody has typed in. */
  isImported?: boolean
  laboratory?: LabOrganization
  physician?: Practitioner
  result: LabObservation[]
  files?: LabAttachment[]
}

/** Converts a report to its FHIR record. `zeltoId` is that of the patient. */
export const toDiagnosticReport = (
  zeltoId: string,
  { daysAgo, isImported, laboratory, physician, result, files }: LabReport,
): DiagnosticReport => {
  const time = timeDaysAgo(daysAgo, 9)
  // Staff enter only the day.
  const issued = (isImported ? time : startOfDay(time)).toISOString()
  return {
    resourceType: 'DiagnosticReport',
    status: 'final',
    subject: { reference: `Patient/${zeltoId}` },
    code: { coding: [], ...(isImported && !physician && { text: 'Imported Result' }) },
    issued,
    ...(isImported && { identifier: [{ system: NETWORK, value: `order-${daysAgo}` }] }),
    ...(laboratory && {
      performer: [{ actor: { reference: `/Organization/${laboratory.id}`, display: laboratory.name ?? '' } }],
    }),
    ...(physician && {
      contained: [
        {
          resourceType: 'RequestGroup',
          status: 'completed',
          intent: 'order',
          author: { reference: `Practitioner/${physician.id}` },
        },
      ],
    }),
    result,
    ...(files && { presentedForm: files }),
  }
}
