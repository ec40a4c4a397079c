/*
 * Checks the way of a lab report from the form to the request: typed answers are turned into a
 * report, merged with what is stored now, and written as the website expects it. Most tests of
 * saving start from the shared report `stored`, open it as a form, change its panels and send it
 * through `save`, which has a simulated client and reads the request from its `patch` call.
 * `valuesIn` reduces a request to short texts, so that values, units and kept leftovers can be
 * compared at once. The tests copy `stored` with spreads and must not change it, because the later
 * ones read it again.
 */
import { type RestClient } from '@zelto/components/context/clients'
import { type FhirValue } from '@zelto/components/questionnaire/fhir'
import { confirmInBrowser } from '@zelto/platform/confirmation'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { formatValue } from '../../labResults/model/formatValue'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'
import {
  biometricQuestionnaire,
  cmpQuestionnaire,
  hbA1cQuestionnaire,
  hsCrpQuestionnaire,
  lipidQuestionnaire,
} from '../questionnaires/panelQuestionnaires'
import { saveReport } from '../saveReport'
import { hasUnsavedAnswers } from './hasUnsavedAnswers'
import { type EnteredPanel, initialState, type LabDataEntryState } from './LabDataEntryState'
import { mapDiagnosticReportToForm } from './mapDiagnosticReportToForm'
import { toRequest } from './toRequest'
import { transformFormToDiagnosticReport } from './transformFormToDiagnosticReport'
import { validateDiagnosticReport } from './validateDiagnosticReport'

// Jest moves this call above the imports, so `saveReport` already gets the mock. Until `save`
// gives it a return value, it returns undefined, which would count as a refusal.
jest.mock('@zelto/platform/confirmation', () => ({ confirmInBrowser: jest.fn() }))

/**
 * The keys are codes without the slash, which `panelWith` puts in front to get the link ids.
 */
type Answers = Record<string, FhirValue>

/**
 * Builds the same nesting as `openPanel`: one outer item for the panel, with the answers inside.
 * With `{}` the result is a panel that is checked but has no values.
 */
const panelWith = (questionnaire: PanelQuestionnaire, answers: Answers): EnteredPanel => {
  const item = Object.entries(answers).map(([code, answer]) => ({ linkId: `/${code}`, answer: [answer] }))
  const { linkId } = questionnaire.item[0]
  return { questionnaire, response: { status: 'in-progress', item: [{ linkId, item }] } }
}
/**
 * A new report, without `base`. Months count from 0, so the date is 1 March 2026, at midnight in
 * the local time zone.
 */
const entered = (...panels: [PanelQuestionnaire, Answers][]): LabDataEntryState => ({
  ...initialState,
  collectionDate: new Date(2026, 2, 1),
  panels: panels.map(panel => panelWith(...panel)),
})

const read = (entry: LabDataEntryState) => transformFormToDiagnosticReport(entry).diagnosticReport
/** What would be sent if nobody else has changed the report. */
const write = (entry: LabDataEntryState) => toRequest(read(entry), 'z1')

/** "code value unit" of all analytes, under the names of their panels. */
const valuesIn = (request: DiagnosticReport | undefined) =>
  Object.fromEntries(
    (request?.result ?? []).map(({ code, hasMember }) => [
      code?.text,
      hasMember?.map(({ code: own, valueQuantity, valueString, valueRange }) =>
        [
          own?.coding?.[0]?.code,
          valueQuantity?.value ?? formatValue(valueString ?? valueRange!),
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
  // Each row fills in a single field, so there is at most one invalid question, and the first
  // value of the panel is the one typed. An empty field leaves the panel without values, so it
  // isn't sent and the result is undefined.
  const entry = entered([cmpQuestionnaire, { [code]: { valueDecimal } }])
  const [invalid] = transformFormToDiagnosticReport(entry).invalidQuestions
  const doubtful = invalid && `${invalid.text}?`
  expect(doubtful ?? valuesIn(write(entry))['Metabolic panel']?.[0]).toBe(sent)
})

test('a report is written as the website stores it', () => {
  const entry = entered(
    [cmpQuestionnaire, { '2951-2': { valueDecimal: '140' }, '1920-8': { valueDecimal: '22' } }],
    [lipidQuestionnaire, {}],
    [biometricQuestionnaire, { '3141-9': { valueQuantity: { value: '180' } } }],
  )
  const request = write({
    ...entry,
    vendor: { id: '51', name: 'LabCorp' },
    orderingPhysician: { id: '7001' },
    files: [{ data: 'AAAA', title: 'a.pdf', contentType: 'application/pdf' }, { url: '/files/1' }],
  })
  expect(valuesIn(request)).toEqual({
    'Metabolic panel': ['2951-2 140 mmol/L', '1920-8 22 U/L'],
    Biometric: ['3141-9 180 [lb_av]'],
  })
  // Empty fields are only reported, and don't stop the report from being written. The seven of the
  // lipid panel count as well, although that panel has no values and is missing from the request.
  expect(transformFormToDiagnosticReport(entry).unansweredQuestions).toHaveLength(18 + 7 + 4)
  const laboratory = { reference: '/Organization/51', display: 'LabCorp' }
  // Local midnight has to be 08:00 UTC for these times, so the test depends on a time zone that is
  // eight hours behind UTC on this day.
  expect(request).toMatchObject({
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
  // A field that is set to undefined would still count as a property here. Writing and parsing the
  // JSON drops such fields, as happens when a request is sent.
  const bare = JSON.parse(JSON.stringify(write(entry)))
  for (const field of ['performer', 'id', 'contained', 'presentedForm'])
    expect(bare).not.toHaveProperty(field)
  expect(read(entered([lipidQuestionnaire, {}])).result).toEqual([])
})

/**
 * The code is also the name, so either of them identifies the value.
 */
const analyte = (code: string, value: Partial<LabObservation>): LabObservation => ({
  code: { text: code, coding: [{ code }] },
  ...value,
})
/**
 * Each value is a case that a save could damage: glucose in another unit than the form displays, a
 * text with a comma that would be invalid if it was typed now, two ranges that leave their fields
 * empty, and a code without a field. The second panel has no code and is found by its name, and
 * its 0 must not be taken for a missing value. The form has no panel for "Vitamin D", which
 * therefore has to come from `base`.
 */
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

/** Saves over a simulated line. Gives what was sent to replace a report, and whether staff were asked. */
const save = async (entry: LabDataEntryState, reports: DiagnosticReport[]) => {
  // The reset removes the calls of earlier saves, so `isAsked` is only about this one. Staff agree
  // to each question, which lets their own version win.
  jest.mocked(confirmInBrowser).mockReset().mockReturnValue(true)
  const patch = jest.fn()
  // The client has no `post`. A save that tried to create a report instead of replacing one would
  // fail here.
  const client = { get: async () => reports, patch } as unknown as RestClient
  const { base, sent } = entry
  await saveReport({ client, zeltoId: 'z1', base, mine: read(entry), sent })
  const request: DiagnosticReport = patch.mock.calls[0][1].lab_result
  return { request, values: valuesIn(request), isAsked: jest.mocked(confirmInBrowser).mock.calls.length > 0 }
}

test('a rewrite keeps what nobody has changed, also what the form can’t show', async () => {
  const entry = mapDiagnosticReportToForm(stored)
  // 05:00 UTC is still 28 February where midnight is at 08:00 UTC. The form has to show the day
  // that was written down, not the local day of that moment.
  expect(entry.collectionDate).toEqual(new Date(2026, 2, 1))
  const { request, values } = await save(entry, [stored])
  expect(values).toEqual({
    'Metabolic panel': ['2345-7 5.5 mmol/L', '2160-0 1,1', '2951-2 >= 1', '2823-3 >= 2', '0000-0 unknown'],
    'hs C-reactive protein': ['30522-7 0'],
    'Vitamin D': ['1989-3 31'],
  })
  // The time is still 05:00, not the local midnight of the form: both stand for the same day, so
  // the date counts as unchanged and the stored one is sent.
  expect(request).toMatchObject({
    id: 's1',
    issued: '2026-03-01T05:00:00.000Z',
    performer: stored.performer!,
    contained: stored.contained!,
    presentedForm: [{ data: 'BBBB' }],
  })
  // Stored panels have their values in `related`, requests have them in `hasMember`. A leftover
  // `related` would mean that some level wasn't converted.
  expect(JSON.stringify(request)).not.toContain('related')
})

test('a value that a laboratory has sent with its own code first is corrected, not doubled', async () => {
  // If only the first code was read, this value would have no field. It would then be kept as a
  // leftover, and the panel would have both 6.8 and 4.1.
  const potassium = { code: { coding: [{ code: 'K' }, { code: '2823-3' }] }, valueQuantity: { value: 6.8 } }
  const report = { ...stored, result: [{ ...stored.result![0]!, related: [potassium] }] }
  const typed = panelWith(cmpQuestionnaire, { '2823-3': { valueDecimal: '4.1' } })
  const { values } = await save({ ...mapDiagnosticReportToForm(report), panels: [typed] }, [report])
  expect(values).toEqual({ 'Metabolic panel': ['2823-3 4.1 mmol/L'] })
})

test('a record with empty fields keeps what it has', async () => {
  // The types don't allow null, which the website returns for empty fields, so the report needs a
  // cast. In the last value, the empty quantity must not hide the text "<4".
  const report = {
    id: 's1',
    issued: '2026-03-01',
    performer: [{ actor: { display: 'Bayview' } }],
    contained: null,
    presentedForm: null,
    result: [
      { code: { text: 'TSH' }, related: null },
      {
        code: { text: 'Hemoglobin A1c' },
        related: [{ ...analyte('4548-4', { valueString: '<4' }), valueQuantity: { value: null } }],
      },
    ],
  } as unknown as DiagnosticReport
  const entry = mapDiagnosticReportToForm(report)
  expect(entry.files).toBeUndefined()
  expect(hasUnsavedAnswers(entry)).toBe(false)
  const { request, values } = await save(entry, [report])
  // `toEqual` ignores properties that are undefined, so "TSH" may be sent without members or be
  // left out.
  expect(values).toEqual({ 'Hemoglobin A1c': ['4548-4 <4'] })
  expect(request.performer).toEqual([{ actor: { display: 'Bayview' } }])
  expect([request.contained, request.presentedForm]).toEqual([undefined, undefined])
})

test('a value typed in place of a hidden one replaces it, and a panel takes all of its values along', async () => {
  const opened = mapDiagnosticReportToForm(stored)
  // The fields for 2345-7 and 2160-0 showed a text and are empty now, so their values are removed.
  // The field for 2823-3 was empty from the start because of its range. Its text is unchanged, and
  // the range stays.
  const typed = { ...opened, panels: [panelWith(cmpQuestionnaire, { '2951-2': { valueDecimal: '140' } })] }
  expect((await save(typed, [stored])).values).toEqual({
    'Metabolic panel': ['2951-2 140 mmol/L', '2823-3 >= 2', '0000-0 unknown'],
    'Vitamin D': ['1989-3 31'],
  })
  // Without its panel, even the value 0000-0 goes, which has no field. "Vitamin D" stays, because
  // staff can't see it in the form and so can't have removed it.
  const without = { ...opened, panels: [panelWith(hsCrpQuestionnaire, { '30522-7': { valueDecimal: '2' } })] }
  expect((await save(without, [stored])).values).toEqual({
    'hs C-reactive protein': ['30522-7 2 mg/L'],
    'Vitamin D': ['1989-3 31'],
  })
})

test('a correction is put into what a colleague has stored since, and staff are asked if both have changed the same', async () => {
  const [metabolic, , vitamin] = stored.result!
  const glucose = (value: number) => ({
    ...metabolic!,
    related: [analyte('2345-7', { valueQuantity: { value } }), ...metabolic!.related!.slice(1)],
  })
  // Compared with `stored`, the colleague has changed the physician and the glucose value, removed
  // "hs C-reactive protein" and added "TSH".
  const theirs: DiagnosticReport = {
    ...stored,
    contained: [{ author: { reference: 'Practitioner/7001' } }],
    result: [
      glucose(6),
      vitamin!,
      { code: { text: 'TSH' }, related: [analyte('3016-3', { valueString: '<1' })] },
    ],
  }
  // Starts from the texts with which the fields were opened, and replaces only those in `answers`.
  // Otherwise each field that isn't mentioned would count as emptied by staff. `slice(1)` removes
  // the slash that `panelWith` adds again.
  const typeInto = (answers: Answers, since = theirs) => {
    const opened = mapDiagnosticReportToForm(stored)
    const [panel, ...others] = opened.panels
    const before = panel!.response.item![0]!.item!.map(({ linkId, answer }) => [linkId.slice(1), answer![0]])
    const typed = panelWith(cmpQuestionnaire, { ...Object.fromEntries(before), ...answers })
    return save({ ...opened, panels: [typed, ...others] }, [since])
  }
  // Glucose was typed as it was before.
  const answers = { '2345-7': { valueDecimal: '5.5' }, '2160-0': { valueDecimal: '1.1' } }
  // "5.5" is the text with which the field was opened, so the colleague's 6 wins, without a unit
  // as it was stored. "1.1" differs from the stored "1,1" and becomes a number with the unit of
  // the form.
  const { request, values, isAsked } = await typeInto(answers)
  expect(isAsked).toBe(false)
  expect(values).toMatchObject({
    'Metabolic panel': expect.arrayContaining(['2345-7 6', '2160-0 1.1 mg/dL', '2951-2 >= 1']),
    TSH: ['3016-3 <1'],
    'Vitamin D': ['1989-3 31'],
  })
  expect(request).toMatchObject({ contained: [{ author: { reference: 'Practitioner/7001' } }] })
  expect(values).not.toHaveProperty('hs C-reactive protein')
  // From 5.5, staff went to 7 and the colleague to 6, so both have changed the same value.
  expect((await typeInto({ '2345-7': { valueDecimal: '7' } })).isAsked).toBe(true)

  // The colleague has taken off the whole panel.
  const correction = await typeInto({ '2345-7': { valueDecimal: '7' } }, { ...theirs, result: [vitamin!] })
  // A panel that is missing on one side isn't merged value by value. Staff's version wins as a
  // whole, including the values that they haven't touched.
  expect(correction.isAsked).toBe(true)
  expect(correction.values).toMatchObject({
    'Metabolic panel': expect.arrayContaining(['2345-7 7 mg/dL', '2160-0 1,1', '2951-2 >= 1']),
  })
})

test('a panel that one of two has taken off stays whole or not at all', async () => {
  const [metabolic, ...others] = stored.result!
  const added = analyte('3094-0', { valueQuantity: { value: 12, unit: 'mg/dL' } })
  const without = { ...stored, result: others }
  const extended = {
    ...stored,
    result: [{ ...metabolic, related: [...metabolic!.related!, added] }, ...others],
  }
  // The form is opened from `mine`, but `base` is set to `stored`. Whatever differs between these
  // two counts as a change by staff.
  const panelAfter = async (mine: DiagnosticReport, theirs: DiagnosticReport) => {
    const { isAsked, values } = await save({ ...mapDiagnosticReportToForm(mine), base: stored }, [theirs])
    return [isAsked, values['Metabolic panel']]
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
  // In the first two cases one person has added a value and the other has removed the panel, so
  // staff are asked and their version wins. In the last two only one person has changed anything,
  // and the panel goes without a question.
  expect(await panelAfter(extended, without)).toEqual([true, expect.arrayContaining(whole)])
  expect(await panelAfter(without, extended)).toEqual([true, undefined])
  expect(await panelAfter(stored, without)).toEqual([false, undefined])
  expect(await panelAfter(without, stored)).toEqual([false, undefined])
})

test('two who each take off what the other has left don’t store an empty report', async () => {
  const [metabolic, , vitamin] = stored.result!
  const base = { ...stored, result: [metabolic!, vitamin!] }
  // With no panels in the form, only "Vitamin D" remains in staff's version, taken from `base`.
  // The colleague has kept only the metabolic panel. Merged panel by panel, nothing would remain,
  // so staff's version is used as a whole.
  const entry = { ...mapDiagnosticReportToForm(base), panels: [] }
  const { isAsked, values } = await save(entry, [{ ...base, result: [metabolic!] }])
  expect([isAsked, values]).toEqual([true, { 'Vitamin D': ['1989-3 31'] }])
})

test('a report that can’t be read again isn’t replaced', async () => {
  // The stored report has the id "s1", but the client returns only "s2". Without the current
  // version there is nothing to merge with, so the save has to fail before it sends anything.
  await expect(save(mapDiagnosticReportToForm(stored), [{ id: 's2' }])).rejects.toThrow('not among')
})

test('a report needs a day and a panel, and no field may be unfinished', () => {
  // A checked panel is enough here, even if none of its fields has a value.
  const whole = entered([hbA1cQuestionnaire, {}])
  expect(validateDiagnosticReport(whole)).toEqual([])
  expect(validateDiagnosticReport(initialState)).toEqual(['Missing collection date', 'Must select a panel'])
  const unfinished = { ...whole, unfinishedDate: '11/16/202', unfinishedPhysician: 'Amir' }
  expect(validateDiagnosticReport(unfinished)).toEqual(['Collection Date', 'Ordering Physician'])
  // An unfinished date is reported once, by its field. The missing `collectionDate` that goes with
  // it adds no second message.
  expect(validateDiagnosticReport({ ...unfinished, collectionDate: undefined })).toEqual(
    validateDiagnosticReport(unfinished),
  )
})

test('only what was entered is unsaved', () => {
  const ticked = { ...entered([hbA1cQuestionnaire, {}]), collectionDate: undefined }
  const answered = entered([hbA1cQuestionnaire, { '4548-4': { valueDecimal: '6' } }])
  const opened = mapDiagnosticReportToForm(stored)
  // The website may write the same laboratory in another way.
  const reworded = mapDiagnosticReportToForm({
    ...stored,
    performer: [{ actor: { reference: 'Organization/53', display: 'Bayview' } }],
  })
  // A checked panel alone isn't unsaved work. In `reworded` the reference has no slash in front,
  // but the laboratory is compared by the id 53, so it is the same.
  expect([initialState, ticked, opened, reworded].map(hasUnsavedAnswers)).toEqual(Array(4).fill(false))
  expect([answered, { ...opened, vendor: undefined }].map(hasUnsavedAnswers)).toEqual([true, true])
})

test('a new report whose answer got lost is recognised by what was entered, and replaced', async () => {
  const entry = entered([hbA1cQuestionnaire, { '4548-4': { valueDecimal: '6' } }])
  const sent = read({ ...entry, files: [{ data: 'AAAA', title: 'a.pdf' }] })
  const { effectiveDateTime, result } = sent
  // The report as it may come back: with ids, the same moment in another notation, and an address
  // in place of the file's content. None of this may keep it from being recognised as `sent`.
  const arrived: DiagnosticReport = {
    ...sent,
    id: 's2',
    effectiveDateTime: '2026-03-01T08:00:00+00:00',
    presentedForm: [{ url: '/files/1', title: 'a.pdf' }],
    result: result!.map(panel => ({ ...panel, id: 'p', issued: effectiveDateTime })),
  }
  // There is no `base`, because the form never got a response. The stored 6 is known from `sent`
  // as staff's own value, so changing it to 7 isn't a conflict.
  const again = { ...entered([hbA1cQuestionnaire, { '4548-4': { valueDecimal: '7' } }]), sent: [sent] }
  const { request, values, isAsked } = await save(again, [stored, arrived])
  expect([request.id, isAsked, values]).toEqual(['s2', false, { 'Hemoglobin A1c': ['4548-4 7 %'] }])

  const post = jest.fn()
  // Each variant differs from `sent` in one respect: the day, the panels or the titles of the
  // files. That makes it somebody else's report, so a new one has to be created. This client has
  // no `patch`, so replacing it would fail.
  for (const other of [{ effectiveDateTime: '2026-03-02' }, { result: [] }, { presentedForm: [] }]) {
    const client = { get: async () => [{ ...arrived, ...other }], post } as unknown as RestClient
    await saveReport({ client, zeltoId: 'z1', mine: read(again), sent: [sent] })
  }
  expect(post).toHaveBeenCalledTimes(3)
})
