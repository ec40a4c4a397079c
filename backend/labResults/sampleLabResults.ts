import { readFileSync } from 'node:fs'
import {
  cmpQuestionnaire,
  hbA1cQuestionnaire,
  lipidQuestionnaire,
  microalbuminCreatinineQuestionnaire,
  nmrLipoprofileQuestionnaire,
  tshQuestionnaire,
} from '@zelto/experiences/labDataEntry/questionnaires/panelQuestionnaires'
import type { Person } from '../people'
import { makePdf } from '../webPages/makePdf'
import {
  analyte,
  file,
  type LabReport,
  type LabValue,
  otherPanel,
  panel,
  toDiagnosticReport,
} from './labReport'
import { LABORATORIES, PRACTITIONERS } from './practitioners'

const [LABCORP, QUEST, BAYVIEW] = LABORATORIES

/** The physicians who order lab work for the sample patients. */
const FAMILY_DOCTOR = PRACTITIONERS[2]
const SPECIALIST = PRACTITIONERS[8]
const OTHER_FAMILY_DOCTOR = PRACTITIONERS[5]

const a1c = (value: number) => panel(hbA1cQuestionnaire, { '4548-4': value })
const lipids = (total: number, triglycerides: number, hdl: number, ldl: number) =>
  panel(lipidQuestionnaire, { '2093-3': total, '2571-8': triglycerides, '2085-9': hdl, '13457-7': ldl })
/** A comprehensive metabolic panel. `more` adds values, or replaces the usual ones. */
const metabolic = (glucose: number, creatinine: number, more: Record<string, LabValue> = {}) =>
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

const threeYearsOfResults = (): LabReport[] => [
  {
    daysAgo: 20,
    laboratory: LABCORP,
    physician: FAMILY_DOCTOR,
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
    laboratory: BAYVIEW,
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
    physician: FAMILY_DOCTOR,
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
    laboratory: QUEST,
    physician: SPECIALIST,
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
  { daysAgo: 365, physician: FAMILY_DOCTOR, result: [a1c(6.9), panel(tshQuestionnaire, { '11580-8': 2.4 })] },
  {
    daysAgo: 440,
    isImported: true,
    physician: FAMILY_DOCTOR,
    result: [a1c(8.1), metabolic(171, 0.8), lipids(231, 212, 41, 148)],
  },
  { daysAgo: 520, isImported: true, result: [a1c(8.4)] },
  { daysAgo: 640, isImported: true, result: [a1c(8.2), metabolic(164, 0.8)] },
  { daysAgo: 780, isImported: true, result: [a1c(7.9), lipids(226, 190, 42, 146)] },
  { daysAgo: 900, result: [a1c(7.6)] },
  { daysAgo: 1060, isImported: true, result: [a1c(7.4), metabolic(139, 0.8)] },
]

const SAMPLES: Partial<Record<string, () => LabReport[]>> = {
  'reversal@example.com': threeYearsOfResults,
  'diabetes@example.com': () => [
    {
      daysAgo: 30,
      laboratory: QUEST,
      physician: OTHER_FAMILY_DOCTOR,
      result: [a1c(7.2), metabolic(134, 1.1)],
    },
    { daysAgo: 125, isImported: true, physician: OTHER_FAMILY_DOCTOR, result: [a1c(7.8)] },
  ],
  'spanish@example.com': () => [
    { daysAgo: 45, laboratory: LABCORP, result: [a1c(6.3), lipids(193, 121, 49, 120)] },
  ],
}

/** The lab results with which an account starts. */
export const sampleLabResults = (person: Person) =>
  (SAMPLES[person.sampleEmail]?.() ?? []).map(sample => toDiagnosticReport(person.zeltoId, sample))

/** The results of an applicant's first lab work. They fit the diagnosis that the applicant has entered. */
export const firstLabResults = (person: Person) => {
  const hasPrediabetes = person.enrollment?.tasks?.earlyQualification?.diabetesDiagnosis === 'prediabetes'
  const result = hasPrediabetes
    ? [a1c(6.1), metabolic(112, 0.9), lipids(204, 158, 46, 126)]
    : [a1c(8.2), metabolic(168, 0.9), lipids(221, 196, 42, 140)]
  return toDiagnosticReport(person.zeltoId, {
    daysAgo: 0,
    isImported: true,
    physician: FAMILY_DOCTOR,
    result,
  })
}
