import { type FhirValue } from '@zelto/components/questionnaire/fhir'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { valueText } from '../../labResults/model/valueText'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'
import {
  biometricQuestionnaire,
  cmpQuestionnaire,
  hbA1cQuestionnaire,
  hsCrpQuestionnaire,
  lipidQuestionnaire,
} from '../questionnaires/panelQuestionnaires'
import { hasUnsavedAnswers } from './hasUnsavedAnswers'
import { isStoredFrom } from './isStoredFrom'
import { initialState, type LabDataEntryState } from './LabDataEntryState'
import { mapDiagnosticReportToForm } from './mapDiagnosticReportToForm'
import { mergeStored } from './mergeStored'
import { transformFormToDiagnosticReport } from './transformFormToDiagnosticReport'
import { validateDiagnosticReport } from './validateDiagnosticReport'

const responseOf = ({ item: [{ linkId }] }: PanelQuestionnaire, answers: Record<string, FhirValue>) => ({
  status: 'in-progress',
  item: [
    {
      linkId,
      item: Object.entries(answers).map(([code, answer]) => ({ linkId: `/${code}`, answer: [answer] })),
    },
  ],
})

const entered = (...panels: [PanelQuestionnaire, Record<string, FhirValue>][]): LabDataEntryState => ({
  ...initialState,
  collectionDate: new Date(2026, 2, 1),
  observationQuestionnaires: panels.map(([questionnaire]) => questionnaire),
  // The answers may come in another order than the panels.
  observationResponses: panels.map(panel => responseOf(...panel)).reverse(),
})

const write = (state: LabDataEntryState) => transformFormToDiagnosticReport({ ...state, zeltoId: 'z1' })

/** "code value unit" of all analytes, under the names of their panels. */
const valuesIn = (set: DiagnosticReport | undefined) =>
  Object.fromEntries(
    (set?.result ?? []).map(({ code, hasMember }) => [
      code?.text,
      hasMember?.map(({ code: own, valueQuantity, valueString, valueRange }) =>
        [
          own?.coding?.[0]?.code,
          valueQuantity?.value ?? valueText(valueString ?? valueRange!),
          valueQuantity?.unit,
        ]
          .filter(part => part !== undefined)
          .join(' '),
      ),
    ]),
  )

// "BUN" takes bounds, "Glucose" takes only numbers.
test.each<[string, string, string | undefined]>([
  ['2345-7', '95.5', '2345-7 95.5 mg/dL'],
  ['2345-7', ' 0 ', '2345-7 0 mg/dL'],
  ['2345-7', '', undefined],
  ['2345-7', '  ', undefined],
  ['2345-7', '1,200', 'Glucose?'],
  ['2345-7', '<5', 'Glucose?'],
  ['3094-0', '<5', '3094-0 <5'],
  ['3094-0', '12', '3094-0 12 mg/dL'],
  ['3094-0', '1,200', 'BUN?'],
])('in the field %s the text "%s" becomes %s', (code, valueDecimal, sent) => {
  const { diagnosticReport, invalidQuestions } = write(
    entered([cmpQuestionnaire, { [code]: { valueDecimal } }]),
  )
  const doubtful = invalidQuestions[0] && `${invalidQuestions[0].text}?`
  expect(doubtful ?? valuesIn(diagnosticReport)['Metabolic panel']?.[0]).toBe(sent)
})

test('a report is written as the website stores it', () => {
  const state = entered(
    [cmpQuestionnaire, { '2951-2': { valueDecimal: '140' }, '1920-8': { valueDecimal: '22' } }],
    [lipidQuestionnaire, {}],
    [biometricQuestionnaire, { '3141-9': { valueQuantity: { value: '180' } } }],
  )
  const { diagnosticReport, unansweredQuestions } = write({
    ...state,
    vendor: { id: '51', name: 'LabCorp' },
    orderingPhysician: { id: '7001' },
    presentedForm: [{ file: 'AAAA', title: 'a.pdf', contentType: 'application/pdf' }, { url: '/files/1' }],
  })
  expect(valuesIn(diagnosticReport)).toEqual({
    'Metabolic panel': ['2951-2 140 mmol/L', '1920-8 22 U/L'],
    Biometric: ['3141-9 180 [lb_av]'],
  })
  expect(unansweredQuestions).toHaveLength(18 + 7 + 4)
  const laboratory = { reference: '/Organization/51', display: 'LabCorp' }
  expect(diagnosticReport).toMatchObject({
    issued: '2026-03-01T08:00:00.000Z',
    effective: '2026-03-01T08:00:00.000Z',
    subject: { reference: 'Patient/z1' },
    performer: [{ actor: laboratory }],
    contained: [{ resourceType: 'RequestGroup', author: { reference: 'Practitioner/7001' } }],
    presentedForm: [{ data: 'AAAA', title: 'a.pdf' }, { url: '/files/1' }],
    result: [
      { code: { coding: [{ code: '24323-8' }] }, performer: [laboratory] },
      { code: { text: 'Biometric', coding: [] }, hasMember: [{ subject: { reference: 'Patient/z1' } }] },
    ],
  })
  const bare = write(state).diagnosticReport!
  expect(Object.keys(bare)).not.toEqual(expect.arrayContaining(['performer']))
  expect([bare.id, bare.contained, bare.presentedForm]).toEqual([undefined, undefined, undefined])
  expect(write(entered([lipidQuestionnaire, {}])).diagnosticReport).toBeUndefined()
})

const analyte = (code: string, value: Partial<LabObservation>): LabObservation => ({
  code: { text: code, coding: [{ code }] },
  ...value,
})
const stored: DiagnosticReport = {
  id: 's1',
  effectiveDateTime: '2026-03-01T05:00:00Z',
  performer: [{ actor: { reference: '/Organization/53', display: 'Bayview' } }],
  contained: [{ author: { reference: 'Practitioner/7009' } }],
  presentedForm: [{ data: 'BBBB', title: 'old.pdf' }],
  result: [
    {
      code: { text: 'Metabolic panel', coding: [{ code: '24323-8' }] },
      related: [
        analyte('2345-7', { valueQuantity: { value: 5.5, unit: 'mmol/L' } }),
        analyte('2160-0', { valueString: '1,1' }),
        analyte('2951-2', { valueRange: { low: { value: 1 } } }),
        analyte('2823-3', { valueRange: { low: { value: 2 } } }),
        analyte('0000-0', { valueString: 'unknown' }),
      ],
    },
    {
      code: { text: 'hs C-reactive protein' },
      related: [analyte('30522-7', { valueQuantity: { value: 0 } })],
    },
    { code: { text: 'Vitamin D' }, related: [analyte('1989-3', { valueQuantity: { value: 31 } })] },
  ],
}
const opened = (set = stored): LabDataEntryState => {
  const { attachments, ...form } = mapDiagnosticReportToForm(set)
  return { ...initialState, ...form, presentedForm: attachments, diagnosticReport: set }
}

test('a rewrite keeps what nobody has changed, also what the form can’t show', () => {
  const state = opened()
  expect(state.collectionDate).toEqual(new Date(2026, 2, 1))
  const { diagnosticReport } = write(state)
  expect(valuesIn(diagnosticReport)).toEqual({
    'Metabolic panel': ['2345-7 5.5 mmol/L', '2160-0 1,1', '2951-2 >= 1', '2823-3 >= 2', '0000-0 unknown'],
    'hs C-reactive protein': ['30522-7 0'],
    'Vitamin D': ['1989-3 31'],
  })
  expect(diagnosticReport).toMatchObject({
    issued: '2026-03-01T05:00:00.000Z',
    performer: stored.performer!,
    contained: stored.contained!,
    presentedForm: [{ data: 'BBBB' }],
  })
  expect(JSON.stringify(diagnosticReport)).not.toContain('related')
})

test('a record with empty fields keeps what it has', () => {
  const set: unknown = {
    performer: [{ actor: { display: 'Bayview' } }],
    presentedForm: null,
    result: [
      { code: { text: 'TSH' }, related: null },
      {
        code: { text: 'Hemoglobin A1c' },
        related: [{ ...analyte('4548-4', { valueString: '<4' }), valueQuantity: { value: null } }],
      },
    ],
  }
  const state = opened(set as DiagnosticReport)
  expect(state.presentedForm).toBeUndefined()
  const { diagnosticReport } = write(state)
  expect(valuesIn(diagnosticReport)).toEqual({ 'Hemoglobin A1c': ['4548-4 <4'] })
  expect(diagnosticReport?.performer).toEqual([{ actor: { display: 'Bayview' } }])
})

test('a value typed in place of a hidden one replaces it, and a panel takes all of its values along', () => {
  const typed = { ...opened(), ...entered([cmpQuestionnaire, { '2951-2': { valueDecimal: '140' } }]) }
  expect(valuesIn(write(typed).diagnosticReport)).toEqual({
    'Metabolic panel': ['2951-2 140 mmol/L', '2823-3 >= 2', '0000-0 unknown'],
    'Vitamin D': ['1989-3 31'],
  })
  const without = { ...opened(), ...entered([hsCrpQuestionnaire, { '30522-7': { valueDecimal: '2' } }]) }
  expect(valuesIn(write(without).diagnosticReport)).toEqual({
    'hs C-reactive protein': ['30522-7 2 mg/L'],
    'Vitamin D': ['1989-3 31'],
  })
})

test('a correction is put into what a colleague has stored since, and it shows if both have changed the same', () => {
  const [metabolic, , vitamin] = stored.result!
  const glucose = (value: number) => ({
    ...metabolic!,
    related: [analyte('2345-7', { valueQuantity: { value } }), ...metabolic!.related!.slice(1)],
  })
  const theirs: DiagnosticReport = {
    ...stored,
    contained: [{ author: { reference: 'Practitioner/7001' } }],
    result: [
      glucose(6),
      vitamin!,
      { code: { text: 'TSH' }, related: [analyte('3016-3', { valueString: '<1' })] },
    ],
  }
  const typeInto = (answers: Record<string, FhirValue>, since = theirs) => {
    const { observationResponses, ...state } = opened()
    const [response, ...others] = observationResponses
    const item = [
      ...response!.item![0]!.item!.filter(({ linkId }) => !answers[linkId.slice(1)]),
      ...responseOf(cmpQuestionnaire, answers).item[0]!.item,
    ]
    const typed = { ...response!, item: [{ ...response!.item![0]!, item }] }
    return mergeStored({ ...state, observationResponses: [typed, ...others] }, stored, since)
  }
  // Glucose was typed as it was before.
  const { merged, isDisputed } = typeInto({
    '2345-7': { valueDecimal: '5.5' },
    '2160-0': { valueDecimal: '1.1' },
  })
  expect(isDisputed).toBe(false)
  const { diagnosticReport } = write(merged)
  expect(valuesIn(diagnosticReport)).toMatchObject({
    'Metabolic panel': expect.arrayContaining(['2345-7 6', '2160-0 1.1 mg/dL', '2951-2 >= 1']),
    TSH: ['3016-3 <1'],
    'Vitamin D': ['1989-3 31'],
  })
  expect(diagnosticReport).toMatchObject({ contained: [{ author: { reference: 'Practitioner/7001' } }] })
  expect(valuesIn(diagnosticReport)).not.toHaveProperty('hs C-reactive protein')
  expect(typeInto({ '2345-7': { valueDecimal: '7' } }).isDisputed).toBe(true)

  // The colleague has taken off the whole panel.
  const correction = typeInto({ '2345-7': { valueDecimal: '7' } }, { ...theirs, result: [vitamin!] })
  expect(correction.isDisputed).toBe(true)
  expect(valuesIn(write(correction.merged).diagnosticReport)).toMatchObject({
    'Metabolic panel': expect.arrayContaining(['2345-7 7 mg/dL', '2160-0 1,1', '2951-2 >= 1']),
  })
})

test('a panel that one of two has taken off stays whole or not at all', () => {
  const [metabolic, ...others] = stored.result!
  const added = analyte('3094-0', { valueQuantity: { value: 12, unit: 'mg/dL' } })
  const without = { ...stored, result: others }
  const extended = {
    ...stored,
    result: [{ ...metabolic, related: [...metabolic!.related!, added] }, ...others],
  }
  const panelAfter = (typed: DiagnosticReport, since: DiagnosticReport) => {
    const { merged, isDisputed } = mergeStored({ ...opened(typed), diagnosticReport: stored }, stored, since)
    return [isDisputed, valuesIn(write(merged).diagnosticReport)['Metabolic panel']]
  }
  // With its units, and with what the form can't show.
  const whole = [
    '2345-7 5.5 mmol/L',
    '3094-0 12 mg/dL',
    '2160-0 1,1',
    '2951-2 >= 1',
    '2823-3 >= 2',
    '0000-0 unknown',
  ]
  expect(panelAfter(extended, without)).toEqual([true, expect.arrayContaining(whole)])
  expect(panelAfter(without, extended)).toEqual([true, undefined])
  expect(panelAfter(stored, without)).toEqual([false, undefined])
  expect(panelAfter(without, stored)).toEqual([false, undefined])
})

test('a new set needs a day, a panel, and an answer entry for each panel', () => {
  const whole = entered([hbA1cQuestionnaire, {}])
  const errorsOf = (state: LabDataEntryState) => validateDiagnosticReport(state).errors
  expect(errorsOf(whole)).toEqual([])
  expect(errorsOf(initialState)).toEqual(['Missing collection date', 'Must select a panel'])
  const mixedUp = { ...whole, observationResponses: [...whole.observationResponses, { status: '' }] }
  expect(errorsOf(mixedUp)).toEqual(['Error mapping field values with panels'])
  const unfinished = { ...whole, typedDate: '11/16/202', typedPhysician: 'Amir' }
  expect(errorsOf(unfinished)).toEqual(['Collection Date', 'Ordering Physician'])
  expect(errorsOf({ ...unfinished, collectionDate: undefined })).toEqual(errorsOf(unfinished))
})

test('only what was entered is unsaved', () => {
  const chosen = { ...initialState, ...entered([hbA1cQuestionnaire, {}]), collectionDate: undefined }
  const answered = entered([hbA1cQuestionnaire, { '4548-4': { valueDecimal: '6' } }])
  expect([initialState, chosen, opened()].map(hasUnsavedAnswers)).toEqual([false, false, false])
  expect([answered, { ...opened(), vendor: undefined }].map(hasUnsavedAnswers)).toEqual([true, true])
})

test('a set is recognised by what was entered', () => {
  const sent = write(entered([hbA1cQuestionnaire, { '4548-4': { valueDecimal: '6' } }])).diagnosticReport!
  const [panel] = sent.result!
  const arrived: DiagnosticReport = {
    ...sent,
    id: 's2',
    effectiveDateTime: '2026-03-01T08:00:00+00:00',
    result: [{ ...panel, id: 'p', hasMember: undefined, related: panel!.hasMember }],
  }
  expect(isStoredFrom(arrived, sent)).toBe(true)
  expect(isStoredFrom({ ...arrived, effectiveDateTime: '2026-03-02' }, sent)).toBe(false)
  expect(isStoredFrom({ ...arrived, result: [] }, sent)).toBe(false)
})
