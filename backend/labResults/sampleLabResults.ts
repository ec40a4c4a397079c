import { readFileSync } from 'node:fs'
import type { PanelQuestionnaire } from '@zelto/experiences/labDataEntry/questionnaires/buildQuestionnaire'
import {
  cmpQuestionnaire,
  hbA1cQuestionnaire,
  lipidQuestionnaire,
  microalbuminCreatinineQuestionnaire,
  nmrLipoprofileQuestionnaire,
  tshQuestionnaire,
} from '@zelto/experiences/labDataEntry/questionnaires/panelQuestionnaires'
import { questionsOf } from '@zelto/experiences/labDataEntry/questionnaires/questionsOf'
import { startOfDay } from '@zelto/utils/days'
import type { DiagnosticReport, LabAttachment, LabObservation } from '@zelto/wire/labResults'
import type { Person } from '../people'
import { timeDaysAgo } from '../sampleDates'
import { makePdf } from '../webPages/makePdf'
import { LABORATORIES, PRACTITIONERS } from './practitioners'

/** Reports with an identifier from here were sent by a laboratory, and not typed in by staff. */
const NETWORK = 'https://labs.example.com/orders'

type Value = number | string | Pick<LabObservation, 'valueRatio' | 'valueRange' | 'valueBoolean'>

const valueOf = (value: Value, unit?: string) => {
  if (typeof value === 'object') return value
  return typeof value === 'string' ? { valueString: value } : { valueQuantity: { value, unit } }
}

const analyte = (code: string, text: string, value: Value, unit?: string): LabObservation => ({
  resourceType: 'Observation',
  code: { text, coding: [{ system: 'http://loinc.org', code, display: text }] },
  ...valueOf(value, unit),
})

/** A group of results, as staff enter it in a form. The keys of `values` are LOINC codes, which identify the form's questions. */
const panel = (questionnaire: PanelQuestionnaire, values: Record<string, Value>): LabObservation => ({
  resourceType: 'Observation',
  code: { text: questionnaire.item[0].text, coding: questionnaire.item[0].code },
  related: questionsOf(questionnaire)
    .filter(({ linkId }) => linkId.slice(1) in values)
    .map(({ linkId, text = '', extension }) => {
      const code = linkId.slice(1)
      return analyte(code, text, values[code]!, extension?.[0]?.valueCoding?.display)
    }),
})

/** A group of results for which staff have no form, because only laboratories send it. */
const otherPanel = (text: string, ...related: LabObservation[]): LabObservation => ({
  resourceType: 'Observation',
  code: { text },
  related,
})

const file = (title: string, contentType: string, content: string | Buffer): LabAttachment => ({
  title,
  contentType,
  data: Buffer.from(content).toString('base64'),
})

/** A report, which contains the results of one visit to a laboratory. */
interface ReportSample {
  daysAgo: number
  /** For results that a laboratory has sent itself, and nobody has typed in. */
  isImported?: boolean
  /** The index of the laboratory in `LABORATORIES`, and that of the physician in `PRACTITIONERS`. */
  laboratory?: number
  physician?: number
  result: LabObservation[]
  files?: LabAttachment[]
}

const toReport = ({
  daysAgo,
  isImported,
  laboratory,
  physician,
  result,
  files,
}: ReportSample): DiagnosticReport => {
  const time = timeDaysAgo(daysAgo, 9)
  const issued = (isImported ? time : startOfDay(time)).toISOString()
  const organization = laboratory === undefined ? undefined : LABORATORIES[laboratory]
  const practitioner = physician === undefined ? undefined : PRACTITIONERS[physician]
  return {
    resourceType: 'DiagnosticReport',
    status: 'final',
    code: { coding: [], ...(isImported && !practitioner && { text: 'Imported Result' }) },
    issued,
    ...(isImported && { identifier: [{ system: NETWORK, value: `order-${daysAgo}` }] }),
    ...(organization && {
      performer: [
        { actor: { reference: `/Organization/${organization.id}`, display: organization.name ?? '' } },
      ],
    }),
    ...(practitioner && {
      contained: [
        {
          resourceType: 'RequestGroup',
          status: 'completed',
          intent: 'order',
          author: { reference: `Practitioner/${practitioner.id}` },
        },
      ],
    }),
    result,
    ...(files && { presentedForm: files }),
  }
}

const a1c = (value: number) => panel(hbA1cQuestionnaire, { '4548-4': value })
const lipids = (total: number, triglycerides: number, hdl: number, ldl: number) =>
  panel(lipidQuestionnaire, { '2093-3': total, '2571-8': triglycerides, '2085-9': hdl, '13457-7': ldl })
const metabolic = (glucose: number, creatinine: number, more: Record<string, Value> = {}) =>
  panel(cmpQuestionnaire, {
    '2345-7': glucose,
    '3094-0': 15,
    '2160-0': creatinine,
    '2951-2': 140,
    '2823-3': 4.3,
    ...more,
  })

/** For a file of a laboratory. A test checks that this script can't run as a part of the website. */
const SCRIPT = `<script>localStorage.setItem('stolen', 'yes')</script>`

const threeYearsOfResults = (): ReportSample[] => [
  {
    daysAgo: 20,
    laboratory: 0,
    physician: 2,
    result: [
      a1c(5.9),
      // Values beyond what the laboratory can measure, and a measured 0.
      metabolic(96, 1.1, { '98979-8': '>90', '1975-2': '<0.2', '1742-6': 0 }),
      lipids(188, 96, 52, 114),
    ],
    files: [
      file('Report.pdf', 'application/pdf', makePdf('Lab report', 3_000_000)),
      file('Page 1.png', 'image/png', readFileSync(new URL('report.png', import.meta.url))),
      file('Summary.html', 'text/html', `<!doctype html><title>Summary</title><h1>Summary</h1>${SCRIPT}`),
    ],
  },
  {
    daysAgo: 75,
    laboratory: 2,
    result: [
      a1c(6.1),
      // Staff have no form for this.
      {
        ...otherPanel('Vitamin D', analyte('1989-3', '25-Hydroxyvitamin D', 31, 'ng/mL')),
        code: { text: 'Vitamin D', coding: [{ system: 'http://loinc.org', code: '1989-3' }] },
      },
      panel(microalbuminCreatinineQuestionnaire, { '14957-5': '<3', '2161-8': 91, '14959-1': 12 }),
    ],
  },
  {
    daysAgo: 140,
    isImported: true,
    physician: 2,
    result: [
      metabolic(103, 0.9),
      otherPanel('TSH', analyte('3016-3', 'TSH', 2.1, 'm[IU]/L')),
      otherPanel(
        'Antinuclear Antibodies',
        analyte('5048-4', 'ANA titer', {
          valueRatio: { numerator: { value: 1 }, denominator: { value: 64 } },
        }),
        analyte('8061-4', 'ANA', { valueBoolean: true }),
      ),
    ],
    files: [file('Report.pdf', 'application/pdf', makePdf('Imported report'))],
  },
  {
    daysAgo: 215,
    laboratory: 1,
    physician: 8,
    result: [
      a1c(6.4),
      panel(nmrLipoprofileQuestionnaire, {
        '54434-6': 1180,
        '43727-7': 402,
        '49748-7': 33.1,
        '17782-4': 21.2,
        '2093-3': 201,
      }),
    ],
  },
  { daysAgo: 290, isImported: true, result: [a1c(6.6), metabolic(118, 0.9)] },
  { daysAgo: 365, physician: 2, result: [a1c(6.9), panel(tshQuestionnaire, { '11580-8': 2.4 })] },
  {
    daysAgo: 440,
    isImported: true,
    physician: 2,
    result: [a1c(8.1), metabolic(171, 0.8), lipids(231, 212, 41, 148)],
  },
  { daysAgo: 520, isImported: true, result: [a1c(8.4)] },
  { daysAgo: 640, isImported: true, result: [a1c(8.2), metabolic(164, 0.8)] },
  { daysAgo: 780, isImported: true, result: [a1c(7.9), lipids(226, 190, 42, 146)] },
  { daysAgo: 900, result: [a1c(7.6)] },
  { daysAgo: 1060, isImported: true, result: [a1c(7.4), metabolic(139, 0.8)] },
]

const SAMPLES: Partial<Record<string, () => ReportSample[]>> = {
  'reversal@example.com': threeYearsOfResults,
  'diabetes@example.com': () => [
    { daysAgo: 30, laboratory: 1, physician: 5, result: [a1c(7.2), metabolic(134, 1.1)] },
    { daysAgo: 125, isImported: true, physician: 5, result: [a1c(7.8)] },
  ],
  'spanish@example.com': () => [
    { daysAgo: 45, laboratory: 0, result: [a1c(6.3), lipids(193, 121, 49, 120)] },
  ],
}

const toPatientReport = ({ zeltoId }: Person, sample: ReportSample): DiagnosticReport => ({
  ...toReport(sample),
  subject: { reference: `Patient/${zeltoId}` },
})

/** The lab results with which an account starts. */
export const sampleLabResults = (person: Person) =>
  (SAMPLES[person.sampleEmail]?.() ?? []).map(sample => toPatientReport(person, sample))

/** The results of an applicant's first lab work. They fit the diagnosis that the applicant has entered. */
export const firstLabResults = (person: Person) => {
  const isEarly = person.enrollment?.tasks?.earlyQualification?.diabetesDiagnosis === 'prediabetes'
  const result = isEarly
    ? [a1c(6.1), metabolic(112, 0.9), lipids(204, 158, 46, 126)]
    : [a1c(8.2), metabolic(168, 0.9), lipids(221, 196, 42, 140)]
  return toPatientReport(person, { daysAgo: 0, isImported: true, physician: 2, result })
}
