/*
 * Checks how stored laboratory reports become the tables that staff read: which table a value
 * belongs to, which version of a result counts, how values and days are written, and which values
 * are marked. Small builders make the reports, `buildStructuredPanels` turns them into panels, and
 * `placesOf` or `readTables` reduces those to plain days or texts that can be compared whole. The
 * later tests call the helpers for ranges, days, origins and pages directly. The tests share the
 * counter for panel ids and, in places, a changed time zone or clock, on which the expected days
 * depend.
 */
import { setTimeZone } from '@zelto/utils/testing/setTimeZone'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { cmpQuestionnaire, lipidQuestionnaire } from '../../labDataEntry/questionnaires/panelQuestionnaires'
import { questionsOf } from '../../labDataEntry/questionnaires/questionsOf'
import { buildStructuredPanels } from './buildStructuredPanels'
import { formatCollectionDay } from './collectionDay'
import { makeCorePanels, metabolicPanelObservationCodes } from './corePanels'
import { formatValue } from './formatValue'
import { type LabValue, type ObservationCodeSpec, type PanelResult, type ReferenceRange } from './LabPanel'
import { isTranscribed, isZeltoOrdered } from './origin'
import { splitIntoPages } from './pages'
import {
  determineRefRangeToUse,
  getSexAtBirthOrGenderStrForPatient,
  isOutsideRefRange,
} from './referenceRange'
import { getIssuedDate } from './yearOptions'

/**
 * `value` is spread last, so a case can add fields or replace the code. The text "Analyte x" is
 * what a row outside the core panels shows as its name.
 */
const analyte = (code: string, value: Partial<LabObservation> = {}): LabObservation => ({
  code: { text: `Analyte ${code}`, coding: [{ code }] },
  ...value,
})

/**
 * Gives panels different ids, because `withdrawOldVersions` takes results with the same id for
 * versions of one result and keeps one of them. Using the same panel object twice is therefore the
 * way to send a result again.
 */
let nextId = 0
const panel = (text: string, ...codes: string[]): LabObservation => ({
  id: `panel-${nextId++}`,
  code: { text },
  related: codes.map(code => analyte(code)),
})
/**
 * Leaves out `issued`, so `readResults` falls back to the collection date when it has to tell
 * which version is the last one.
 */
const set = (effectiveDateTime: string | undefined, ...result: LabObservation[]): DiagnosticReport => ({
  id: `set of ${effectiveDateTime}`,
  effectiveDateTime,
  result,
})

/** The names of the panels that have results, with the days of their columns. */
const placesOf = (sets: DiagnosticReport[]) => {
  // Core panels are put before the others, and that order survives in the keys of the returned
  // object.
  const { corePanels, otherPanels } = buildStructuredPanels(sets)
  // Panels without columns are dropped, so a name appears here only if the panel got a result. Two
  // panels with the same name would leave one entry, that of the later one.
  return Object.fromEntries(
    [...corePanels, ...otherPanels]
      .filter(({ panelResults }) => panelResults.length)
      .map(({ name, panelResults }) => [name, panelResults.map(each => each.collectionDate)]),
  )
}

// One stored panel can end up in several tables. Total cholesterol "2093-3" moves to "Lipid NMR"
// as soon as "54434-6" is beside it, while "2089-1" stays in "Lipids" because it isn't one of the
// shared codes. "1884-6" needs another lipid to count as one: glucose and HbA1c beside it leave it
// in "Test". "2345-7" and "2339-0" lead to the same table, which is named once. The code
// "constructor" guards against finding a property that plain objects inherit.
test.each<[string[], string[]]>([
  [['2093-3', '2571-8'], ['Lipids']],
  [['2093-3', '54434-6'], ['Lipid NMR']],
  [
    ['2089-1', '54434-6'],
    ['Lipids', 'Lipid NMR'],
  ],
  [['1884-6'], ['Test']],
  [['1884-6', '1871-3'], ['Lipids']],
  [
    ['2345-7', '1884-6', '4548-4'],
    ['Hemoglobin A1c', 'Metabolic Panel', 'Test'],
  ],
  [
    ['2345-7', '4548-4'],
    ['Hemoglobin A1c', 'Metabolic Panel'],
  ],
  [
    ['2345-7', '2339-0', '4548-4'],
    ['Hemoglobin A1c', 'Metabolic Panel'],
  ],
  [['13037-7'], ['Test']],
  [
    ['1986-9', 'x'],
    ['C-Peptide, Serum', 'Test'],
  ],
  [['constructor'], ['Test']],
  [[], ['Test']],
])('the analytes %j belong to %j', (codes, panels) => {
  // Comparing the keys as a list checks their order, too: core panels in their own order, then the
  // panel under the name it was stored with.
  expect(Object.keys(placesOf([set('2026-03-01', panel('Test', ...codes))]))).toEqual(panels)
})

// The broken reports lack, in turn, a date, any results, an analyte code and any analytes. They
// stand before the good ones, so an error in reading them would lose the columns that follow.
test('the newest columns come first, and what can’t be read hides nothing else', () => {
  const broken: DiagnosticReport[] = [
    set(undefined, panel('A1c', '4548-4')),
    { id: 'empty', issued: '2026-01-01' },
    set('2026-01-02', { id: 'no code', related: [{ code: { coding: [] } }] }),
    set('2026-01-03', { id: 'no analytes' }),
  ]
  // The days are neither ascending nor descending, and one has a time, so the expected order can't
  // come from the input or from a single date format.
  const sets = ['2026-02-01', '2026-03-01T09:00:00Z', '2025-12-24'].map(day =>
    set(day, panel('A1c', '4548-4')),
  )
  // The A1c without a date gets no column. The panel without a text keeps one under an empty name:
  // `codeOf` returns an empty text for its analyte, which is filtered out, and without codes a
  // panel goes to the other panels.
  expect(placesOf([...broken, ...sets])).toEqual({
    'Hemoglobin A1c': ['2026-03-01T09:00:00Z', '2026-02-01', '2025-12-24'],
    '': ['2026-01-02'],
  })
  // Without reports there aren't even core panels with no columns.
  expect(buildStructuredPanels([])).toEqual({ corePanels: [], otherPanels: [] })
})

test('a panel without a place of its own has a row for each analyte that it ever had, and a column for each record', () => {
  // The same object goes into two reports, so id and dates are equal, and one of the two counts as
  // an old version.
  const repeated = panel('Thyroid', 'tsh', 't4')
  const { otherPanels } = buildStructuredPanels([
    set('2026-01-01', repeated),
    set('2026-01-01', repeated),
    set('2026-02-01', panel('Thyroid', 'tsh', 't3', 't4')),
  ])
  // Three reports give two columns: one for both copies of January, one for February.
  expect(otherPanels[0]!.panelResults).toHaveLength(2)
  // "t3" has a row although January lacks it, and it stands where the February panel has it.
  expect(otherPanels[0]!.observationCodes.map(({ codes }) => codes)).toEqual([['tsh'], ['t3'], ['t4']])
})

// The first case fills in two fields, and the quantity wins because it comes later in
// `SUPPORTED_VALUE_TYPES`. A measured 0 has to stay, while `false` and an empty text count as
// missing. A range with one open end is written with a comparator.
test.each<[string, Partial<LabObservation>]>([
  ['5.9 %', { valueString: 'about 6', valueQuantity: { value: 5.9, unit: '%' } }],
  ['0 mg/dL', { valueQuantity: { value: 0, unit: 'mg/dL' } }],
  ['<5', { valueString: '<5' }],
  ['1 - 5', { valueRange: { low: { value: 1 }, high: { value: 5 } } }],
  ['>= 1', { valueRange: { low: { value: 1 }, high: {} } }],
  ['1:64', { valueRatio: { numerator: { value: 1 }, denominator: { value: 64 } } }],
  ['true', { valueBoolean: true }],
  ['nothing', { valueBoolean: false, valueString: '' }],
])('a value reads %s', (text, stored) => {
  const { otherPanels } = buildStructuredPanels([
    set('2026-01-01', { id: 'one', code: { text: 'Test' }, related: [analyte('x', stored)] }),
  ])
  // The panel has a column even if its only analyte has no value, so the assertions on the panel
  // and the column hold in the "nothing" case as well.
  const { value, unit } = otherPanels[0]!.panelResults[0]!.observations.x ?? {}
  // Compares with undefined, because a check for any falsy value would turn "0 mg/dL" into
  // "nothing".
  expect(value === undefined ? 'nothing' : [formatValue(value), unit].filter(Boolean).join(' ')).toBe(text)
})

/** What staff read in each table: a text for each column, with "!" after values that are marked. */
const readTables = (reports: DiagnosticReport[]) => {
  const { corePanels, otherPanels } = buildStructuredPanels(reports)
  const readColumn = (rows: ObservationCodeSpec[], { observations }: PanelResult) =>
    rows.flatMap(({ observationName, codes, referenceRange }) => {
      // A row can have several codes, and the first one with an entry counts. An entry without a
      // value would hide the value under the next code, so this lookup also shows that such
      // entries are left out.
      const { value, unit } = observations[codes.find(code => observations[code]) ?? ''] ?? {}
      if (value === undefined) return []
      // Uses the general range of the row. Ranges for a sex play no part, since no patient is
      // known here.
      const mark = isOutsideRefRange(value, referenceRange) ? '!' : ''
      // The mark follows the number directly and the unit comes last, as in "eGFR <15! mL/min".
      return [observationName, formatValue(value) + mark, unit].filter(Boolean).join(' ')
    })
  return Object.fromEntries(
    [...corePanels, ...otherPanels]
      .filter(({ panelResults }) => panelResults.length)
      .map(({ name, observationCodes, panelResults }) => [
        name,
        panelResults.map(column => readColumn(observationCodes, column).join(', ')),
      ]),
  )
}

/**
 * Both codes belong to the potassium row. This one is preferred if both have a value.
 */
const POTASSIUM = '2823-3'
const OTHER_POTASSIUM = '6298-4'
const measured = (code: string, value: number, fields?: Partial<LabObservation>) =>
  analyte(code, { valueQuantity: { value }, ...fields })
const high = measured(POTASSIUM, 6.8)
const normal = measured(POTASSIUM, 4.1)
/**
 * A text that is no number, for checking that a remark doesn't displace a measured value of the
 * same row.
 */
const comment = (code: string) => analyte(code, { valueString: 'See comment' })
const withdrawn = { status: 'entered-in-error' }
/**
 * Has no id unless a case gives one, so two such panels are separate results and not versions of
 * each other.
 */
const panelOf = (related: LabObservation[], fields?: Partial<LabObservation>): LabObservation => ({
  code: { text: 'Renal' },
  related,
  ...fields,
})
/** All have the same collection time. */
const reportOf = (result: LabObservation[], fields?: Partial<DiagnosticReport>): DiagnosticReport => ({
  effectiveDateTime: '2026-03-01T09:00:00Z',
  result,
  ...fields,
})
/**
 * Times of issue, in ascending order and after the collection time in `reportOf`, so they say
 * which version is the last without moving a column to another day.
 */
const [MORNING, NOON, EVENING] = ['2026-03-02T08:00:00Z', '2026-03-02T12:00:00Z', '2026-03-02T18:00:00Z']
const HIGH = { 'Metabolic Panel': ['Potassium 6.8!'] }
const NORMAL = { 'Metabolic Panel': ['Potassium 4.1'] }

// The cases about versions follow `compareVersions`. An empty version sorts behind one with
// content, so a bare id issued at noon doesn't remove the 6.8 from the morning. Next come the date
// of the result and that of its report: with `issued` equal, the report from noon wins with 4.1.
// If all dates are equal, the withdrawal wins. A withdrawal without any date counts as issued
// last. A withdrawn value isn't shown but still helps to choose the table: "2089-1" keeps
// apolipoprotein B in "Lipids".
test.each<[sent: string, DiagnosticReport[], ReturnType<typeof readTables>]>([
  ['an analyte again without a value', [reportOf([panelOf([high, analyte(POTASSIUM)])])], HIGH],
  [
    'the preferred code without a value',
    [reportOf([panelOf([analyte(POTASSIUM), measured(OTHER_POTASSIUM, 6.8)])])],
    HIGH,
  ],
  [
    'an analyte without a value that decides about the table',
    [reportOf([panelOf([measured('2571-8', 96), analyte('54434-6', { valueString: ' ' })])])],
    { 'Lipid NMR': ['Triglycerides 96'] },
  ],

  [
    'the laboratory’s own code first',
    [
      reportOf([
        panelOf([
          { code: { coding: [{ code: 'K' }, { code: POTASSIUM }] }, valueQuantity: { value: 6.8 } },
          { code: { coding: [{}, { code: 'A1C' }, { code: '4548-4' }] }, valueQuantity: { value: 11.2 } },
        ]),
      ]),
    ],
    { 'Hemoglobin A1c': ['HbA1c 11.2!'], ...HIGH },
  ],

  ['a withdrawn value', [reportOf([panelOf([normal, { ...high, ...withdrawn }])])], NORMAL],
  ['a cancelled value alone', [reportOf([panelOf([{ ...high, status: 'cancelled' }])])], {}],
  ['a withdrawn panel', [reportOf([panelOf([high], withdrawn)])], {}],
  ['a withdrawn report', [reportOf([panelOf([high]), measured('4548-4', 11.2)], withdrawn)], {}],
  [
    'withdrawn values beside others, which stay in their table',
    [
      reportOf([
        panelOf([
          measured('1884-6', 130),
          measured('2089-1', 90, withdrawn),
          measured('4548-4', 11.2, withdrawn),
          normal,
        ]),
      ]),
    ],
    { Lipids: ['Apolipoprotein B 130!'], ...NORMAL },
  ],
  [
    'a withdrawal with the id of the result',
    [
      reportOf([panelOf([high], { id: 'p' })], { issued: MORNING }),
      reportOf([panelOf([{ ...high, ...withdrawn }], { id: 'p' })], { issued: NOON }),
    ],
    {},
  ],
  [
    'a withdrawal without a date, and with nothing in it',
    [reportOf([{ id: 'p', ...withdrawn }]), reportOf([panelOf([high], { id: 'p' })], { issued: MORNING })],
    {},
  ],
  [
    'a withdrawal that repeats the date of the result',
    [
      reportOf([panelOf([high], { id: 'p', issued: MORNING })], { issued: MORNING }),
      reportOf([panelOf([high], { id: 'p', issued: MORNING, ...withdrawn })], { issued: MORNING }),
    ],
    {},
  ],
  [
    'a later version that is empty',
    [
      reportOf([panelOf([high], { id: 'p' })], { issued: MORNING }),
      reportOf([{ id: 'p' }], { issued: NOON }),
    ],
    HIGH,
  ],
  [
    'the right value after a withdrawal, with the same id',
    [
      reportOf([panelOf([normal], { id: 'p' })], { issued: EVENING }),
      reportOf([panelOf([high], { id: 'p', ...withdrawn })], { issued: NOON }),
      reportOf([panelOf([high], { id: 'p' })], { issued: MORNING }),
    ],
    NORMAL,
  ],

  [
    'analytes without a panel',
    [
      reportOf([{ ...high, related: [] }, measured('3016-3', 2), { code: { text: 'Heading' } }], {
        code: { text: 'Kidney' },
      }),
      reportOf([measured('3016-3', 3)]),
    ],
    {
      ...HIGH,
      Kidney: ['Analyte 2823-3 6.8, Analyte 3016-3 2'],
      'Analyte 3016-3': ['Analyte 3016-3 3'],
    },
  ],
  [
    'the analytes of a panel beside it, too',
    [reportOf([panelOf([{ ...high, id: 'a' }]), { ...high, id: 'a' }])],
    HIGH,
  ],
  [
    'an analyte without a panel that is corrected',
    [
      reportOf([{ ...high, id: 'a' }, measured('2951-2', 140, { id: 'b' })], { issued: MORNING }),
      reportOf([{ ...normal, id: 'a' }], { issued: NOON }),
    ],
    { 'Metabolic Panel': ['Potassium 4.1', 'Sodium 140'] },
  ],

  [
    'a corrected report of the same time',
    [
      reportOf([panelOf([high], { id: 'p' })], { issued: MORNING }),
      reportOf([panelOf([normal])], { issued: NOON }),
      reportOf([panelOf([high])], { issued: EVENING, effectiveDateTime: '2026-02-01' }),
    ],
    { 'Metabolic Panel': ['Potassium 4.1', 'Potassium 6.8!', 'Potassium 6.8!'] },
  ],
  [
    'a corrected report whose panel keeps its id and its date',
    [
      reportOf([panelOf([high], { id: 'p', issued: MORNING })], { issued: MORNING }),
      reportOf([panelOf([normal], { id: 'p', issued: MORNING })], { issued: NOON }),
    ],
    NORMAL,
  ],
  [
    'a corrected value before the first one',
    [
      reportOf([
        panelOf([
          { ...normal, issued: NOON },
          { ...high, issued: MORNING },
        ]),
      ]),
    ],
    NORMAL,
  ],

  [
    'words',
    [
      reportOf([
        panelOf([
          analyte(POTASSIUM, { valueCodeableConcept: { text: 'Detected' } }),
          analyte('2951-2', { valueCodeableConcept: { coding: [{ code: '1' }, { display: 'Low' }] } }),
        ]),
      ]),
    ],
    { 'Metabolic Panel': ['Sodium Low, Potassium Detected'] },
  ],
  [
    'a comment beside the number',
    [reportOf([panelOf([comment(POTASSIUM), measured(OTHER_POTASSIUM, 6.8), comment(OTHER_POTASSIUM)])])],
    HIGH,
  ],

  [
    'a comparator, and units only as codes',
    [
      reportOf([
        panelOf([
          analyte('98979-8', { valueQuantity: { value: 15, comparator: '<', code: 'mL/min' } }),
          analyte('1759-0', { valueQuantity: { value: 1.5, code: '1' } }),
        ]),
      ]),
    ],
    { 'Metabolic Panel': ['eGFR <15! mL/min, A/G ratio 1.5'] },
  ],
  [
    'a panel without a text, in a report with only a period',
    [
      {
        effectivePeriod: { start: '2026-03-01' },
        result: [panelOf([measured('x', 1)], { code: { coding: [{ code: '58410-2', display: 'CBC' }] } })],
      },
    ],
    { CBC: ['Analyte x 1'] },
  ],
])('what a laboratory sends: %s', (_, reports, tables) => {
  // Whole tables are compared, so an unexpected extra table or column fails as well. The order of
  // columns counts, that of tables doesn't.
  expect(readTables(reports)).toEqual(tables)
})

/** The texts of these differ from their bounds: they name those for each sex, or describe several levels. */
const DESCRIBED = ['Creatinine', 'ALT (SGPT)', 'LDL-P', 'Apolipoprotein B']

test('a value is marked by the same bounds that staff read beside it', () => {
  for (const { observationName, referenceRange } of makeCorePanels().flatMap(each => each.observationCodes)) {
    // Rows without a range have nothing to compare, and the described ones have numbers in their
    // text that aren't simply the two bounds.
    if (!referenceRange || DESCRIBED.includes(observationName)) continue
    // A range has to have a text with a number in it. Otherwise the match below is null and the
    // test fails.
    const { low, high, text = '' } = referenceRange
    // "39 - 99", "> 39" or "<= 99"
    const bounds = text.match(/[\d.]+/g)!.map(Number)
    // A single number after "<" is the upper bound, so it moves to the second place: "<= 99" gives
    // undefined and 99. "> 39" gives 39 alone, and the missing second number equals the missing
    // upper bound.
    const range = text.startsWith('<') ? [undefined, ...bounds] : bounds
    // The name is part of the comparison so that a failure tells which row has different bounds.
    expect([observationName, low?.value, high?.value]).toEqual([observationName, range[0], range[1]])
  }
})

test('a ratio has the same name where it is typed in and where it is shown', () => {
  const rows = makeCorePanels().flatMap(({ observationCodes }) => observationCodes)
  const ratios = [cmpQuestionnaire, lipidQuestionnaire]
    .flatMap(questionsOf)
    .filter(({ text }) => text!.includes('/'))
  // The link id of a question is one character followed by the code of the analyte, so cutting off
  // the first character finds the row. A question without a row makes the test fail here.
  const shown = ratios.map(
    ({ linkId }) => rows.find(({ codes }) => codes.includes(linkId.slice(1)))!.observationName,
  )
  expect(shown.map(name => name.toLowerCase())).toEqual(ratios.map(({ text }) => text!.toLowerCase()))
})

/**
 * Compares with undefined so that a bound of 0 stays in the range. A missing bound has no key at
 * all. The text is empty because the check for marks doesn't read it.
 */
const range = (low?: number, high?: number): ReferenceRange => ({
  ...(low !== undefined && { low: { value: low } }),
  ...(high !== undefined && { high: { value: high } }),
  text: '',
})

// With 4 to 90, ">80" is inside, since the real value may still be 85, but ">90" can't be. In the
// same way "<5" may be 4.5, while "<4" is below the range. "1,000" has to be read as 1000 and not
// as 1. With a lower bound of 0, even -1 is inside. Texts without a number, ranges and booleans
// are never marked.
test.each<[string, ReferenceRange | undefined, LabValue[], LabValue[]]>([
  [
    'both bounds',
    range(4, 90),
    [4, 90, '50', '>80', '<5', 'clotted'],
    [3.9, 90.1, '91', 0, '0', '>90', '>=91', '<4', '<3', '1,000', '>1,000'],
  ],
  ['a bound of 0', range(0, 40), [-1, 0, 40], [41]],
  ['only a low one', range(59), [59, 400, '> 60', '>59', '<60'], [58, '<59']],
  ['only a high one', range(undefined, 527), [0.1, '<=527', '<5'], [528, '> 527']],
  ['none', undefined, [1000, '>90'], []],
  ['both, but no single value', range(4, 90), [{ low: { value: 1 } }, true], []],
])('with %s', (_, reference, inside, outside) => {
  // Runs both lists through the check at once: a value wrongly marked or wrongly passed over
  // changes the list that remains.
  const found = [...inside, ...outside].filter(value => isOutsideRefRange(value, reference))
  expect(found).toEqual(outside)
})

// 1.1 is too high for the female range alone. "f" as sex at birth wins over the gender "Male",
// whereas null and an empty text fall back to the gender. "Other" and an unknown sex get the
// general range, which includes 1.1.
test.each([
  ['Male', 'f', true],
  ['Female', null, true],
  ['m', '', false],
  ['Other', null, false],
  [null, null, false],
])('a creatinine of 1.1 for the gender %s and the sex %s is outside: %s', (gender, sex, isOutside) => {
  // Takes the creatinine row by its position, so a row inserted before it changes what is tested.
  const { referenceRange, specificReferenceRanges } = metabolicPanelObservationCodes[2]!
  const known = getSexAtBirthOrGenderStrForPatient(gender, sex)
  const applying = determineRefRangeToUse(referenceRange, specificReferenceRanges, known)
  expect(isOutsideRefRange(1.1, applying)).toBe(isOutside)
})

test.each([
  ['America/New_York', '12/01/2026', '06/30/2026'],
  ['America/Los_Angeles', '12/01/2026', '06/30/2026'],
  ['Pacific/Honolulu', '12/01/2026', '06/30/2026'],
  ['Asia/Kolkata', '12/01/2026', '06/30/2026'],
  ['Europe/Berlin', '12/01/2026', '06/30/2026'],
  ['UTC', '12/01/2026', '06/30/2026'],
])('in %s a day that was typed in New York stays the same', (zone, winter, summer) => {
  setTimeZone(zone)
  // 05:00 UTC is midnight in New York in winter. In Honolulu it is still 19:00 on November 30, so
  // formatting it in the local zone would show the day before.
  expect(formatCollectionDay('2026-12-01T05:00:00.000Z', { isTranscribed: true })).toBe(winter)
  // Daylight saving time moves midnight in New York to 04:00 UTC, so a fixed offset of five hours
  // would fail in June.
  expect(formatCollectionDay('2026-06-30T04:00:00+00:00', { isTranscribed: true })).toBe(summer)
  // Midnight of the browser's own zone has to give the same day, too. In Berlin this is 23:00 UTC
  // on November 30.
  expect(formatCollectionDay(new Date(2026, 11, 1).toISOString(), { isTranscribed: true })).toBe(winter)
  // A day without a time is parsed by `Date` as midnight UTC, which is still November 30 in the
  // American zones.
  expect(formatCollectionDay('2026-12-01', { isTranscribed: true })).toBe(winter)
  // A text that isn't a date comes back unchanged.
  expect(formatCollectionDay('soon', { isTranscribed: true })).toBe('soon')
})

test('an imported time is that of the clock where the browser is', () => {
  // The same instant as in the winter case above, but read by the local clock. The expected day
  // needs a zone more than five hours behind UTC, so a zone set by the cases above must not apply
  // here any more.
  expect(formatCollectionDay('2026-12-01T05:00:00Z', { isTranscribed: false })).toBe('11/30/2026')
})

// An empty list of orders differs from a missing one: with `contained: []` the rule for typed-in
// reports doesn't apply, and the second report counts as ordered. One identifier of another system
// is enough for a report not to be typed in. The name "Imported Result" is compared without regard
// to case.
test.each<[DiagnosticReport, isTyped: boolean, isOrdered: boolean]>([
  [{}, true, false],
  [{ identifier: [{ system: 'SalesForce' }], contained: [] }, true, true],
  [{ identifier: [{ system: 'SalesForce' }, { system: 'labs' }] }, false, true],
  [{ identifier: [{ system: 'labs' }], code: { text: 'Imported Result' } }, false, false],
  [{ contained: [{ resourceType: 'RequestGroup', author: { reference: 'Practitioner/7' } }] }, true, true],
])('the origin of %j', (report, isTyped, isOrdered) => {
  expect([isTranscribed(report), isZeltoOrdered(report)]).toEqual([isTyped, isOrdered])
})

test('the newest of more than five columns stands on every page', () => {
  const columns = buildStructuredPanels(
    Array.from({ length: 7 }, (_, day) => set(`2026-01-0${day + 1}`, panel('A1c', '4548-4'))),
  ).corePanels[0]!.panelResults
  // Writes a page as the last digits of its days, which differ as long as the days are below 10.
  const daysOn = (pages: (typeof columns)[]) =>
    pages.map(page => page.map(({ collectionDate }) => collectionDate.at(-1)).join(''))
  // Day 7 is set aside, the six others are split into groups of four, 6543 and 21, and 7 is put in
  // front of both.
  expect(daysOn(splitIntoPages(columns))).toEqual(['76543', '721'])
  // Exactly five columns still fit on one page, so nothing is repeated.
  expect(daysOn(splitIntoPages(columns.slice(0, 5)))).toEqual(['76543'])
  // One page without columns, not an empty list of pages.
  expect(daysOn(splitIntoPages([]))).toEqual([''])
})

test('a period starts at midnight, also a year after a day that only leap years have', () => {
  // Months count from 0, so this is February 29 at 15:00 local time.
  jest.useFakeTimers({ now: new Date(2028, 1, 29, 15) })
  // A year earlier there is no February 29, so the day becomes March 1. Its midnight is 08:00 UTC
  // in a zone eight hours behind, which is the zone this expectation needs.
  expect(getIssuedDate('1')).toBe('2027-03-01T08:00:00.000Z')
  // "0" stands for no limit in time, so there is no date to start from.
  expect(getIssuedDate('0')).toBeUndefined()
  jest.useRealTimers()
})
