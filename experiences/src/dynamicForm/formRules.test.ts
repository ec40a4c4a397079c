import { renderHook } from '@testing-library/react-native'
import { formRules as portalRules } from '@zelto/forms/dynamicForm/formRules'
import { createPageCheck } from '@zelto/forms/engine/answerErrors'
import { storeTypedValues, submitPage, pageValues } from '@zelto/forms/engine/answerState'
import { openForm } from '@zelto/forms/engine/saving'
import { startingValues } from '@zelto/forms/engine/startingValues'
import { isLastPage, visiblePages } from '@zelto/forms/engine/visiblePages'
import { useValidationLocale } from '@zelto/forms/useValidationLocale'
import { setReportSink } from '@zelto/platform/crashReporter'
import { intlFor } from '@zelto/utils/messages'
import { type DynamicFormQuestionSchema, type DynamicFormValidationRule } from '@zelto/wire/dynamicForm'
import { createElement, type ReactNode } from 'react'
import { RawIntlProvider } from 'react-intl'
import { formRules } from './formRules'
import {
  generateInitialValuesAndValidationSchema,
  generateInitialValuesFromQuestions,
  shouldShowDynamicFormComponent,
} from './pageSchema'

const { current: texts } = renderHook(useValidationLocale, {
  wrapper: ({ children }: { children: ReactNode }) =>
    createElement(RawIntlProvider, { value: intlFor('en') }, children),
}).result

type Question = Partial<DynamicFormQuestionSchema>
const ask = (...questions: Question[]) => ({
  questions: questions.map(question => ({ key: 'answer', type: 'text', label: null, ...question })),
})
const errors = (values: object, ...sections: ReturnType<typeof ask>[]) =>
  generateInitialValuesAndValidationSchema({ sections }, texts).formSchema(values)

const required = { type: 'required', label: 'required' }
const rule = (type: string, value?: unknown, label?: string): DynamicFormValidationRule => ({
  type,
  value,
  label,
})

const year = [rule('min', 1922, 'invalidYear'), rule('max', 2022, 'invalidYear')]
const zip = [rule('regex', String.raw`^\d{5}$`, 'invalidZip')]
const WHOLE = 'Please enter a whole number'

test.each<[type: string, rules: DynamicFormValidationRule[], right: unknown[], wrong: [unknown, string][]]>([
  [
    'number',
    [],
    ['12', '', null, 45],
    [
      ['1.5', WHOLE],
      ['-3', WHOLE],
      [' 12', WHOLE],
    ],
  ],
  [
    'number',
    [required],
    ['0'],
    [
      ['', 'Required'],
      [null, 'Required'],
      ['x', WHOLE],
    ],
  ],
  [
    'number',
    year,
    ['1922', '2022', ''],
    [
      ['1921', 'Invalid year'],
      ['2023', 'Invalid year'],
    ],
  ],
  ['number', [rule('min', 18), rule('regex', '^x$')], ['18'], [['9', 'Must be more than 18']]],
  ['text', [], ['a'.repeat(255)], [['a'.repeat(256), 'Text is too long']]],
  ['text', zip, ['94105', ''], [['9410', 'Please enter a valid 5 digit zip code']]],
  // Neither of the two labels leads to a message.
  ['text', [rule('length', 5, 'unknownKey')], ['94105'], [['9410', 'Invalid length 5']]],
  ['text', [rule('oneOf', ['a', 'b'], 'common'), rule('new')], ['a', ''], [['c', 'Invalid']]],
  ['checkbox', [], [true, false], []],
  [
    'checkbox',
    [required],
    [true],
    [
      ['', 'Required'],
      // Ticked and unticked again.
      [false, 'Required'],
    ],
  ],
  ['radio', [required], ['true', 'false'], [['', 'Required']]],
  ['checklist', [rule('min', 2)], [['gout', 'pcos']], [[['gout'], 'Must have at least 2 items']]],
  ['checklist', [required], [['gout']], [[[], 'Required']]],
  ['pcpSearch', [required, rule('min', 1)], [{}], [[undefined, 'Required']]],
])('the answers to a %s with the rules %j', (type, validation, right, wrong) => {
  const errorOf = (answer: unknown) => errors({ answer }, ask({ type, validation })).answer
  expect(right.map(errorOf)).toEqual(right.map(() => undefined))
  expect(wrong.map(([answer]) => errorOf(answer))).toEqual(wrong.map(([, error]) => error))
})

test.each([
  [
    'phone',
    rule('length', 12),
    ['415-555-0132', '+14155550132', ''],
    ['415-555', '415555013212', '+52 55 1234 5'],
    'Required number format 999-999-9999',
  ],
  [
    'date',
    rule('length', 10),
    ['02/29/1980', '1980-02-29', ''],
    ['02/3', '13/02/2021', '01/01/0018', '1302202100'],
    'Please enter a valid date (MM/DD/YYYY)',
  ],
])(
  'a %s has to be whole, also where the server only counts characters',
  (type, length, right, wrong, error) => {
    for (const rules of [formRules, portalRules]) {
      const findErrors = createPageCheck({ sections: [ask({ type, validation: [length] })] }, rules, texts)
      const errorOf = (answer: string) => findErrors({ answer }).answer
      expect(right.map(errorOf)).toEqual(right.map(() => undefined))
      expect(wrong.map(errorOf)).toEqual(wrong.map(() => error))
    }
  },
)

test('a rule whose pattern is broken is left out, and reported', () => {
  const report = jest.fn()
  setReportSink(report)
  expect(errors({ answer: 'x' }, ask({ validation: [rule('regex', '(')] }))).toEqual({})
  expect(report).toHaveBeenCalledTimes(1)
})

test.each([
  [['has_value'], ['x', false, [], null], ['', undefined]],
  [['b'], ['b', ['a', 'b']], ['a', ['a'], undefined]],
  [
    ['true', '3'],
    ['true', true, '3'],
    [false, 3],
  ],
  [undefined, [], ['x']],
])('something with the condition %j is shown for some answers', (value, right, wrong) => {
  const isShown = (doctor: unknown) =>
    shouldShowDynamicFormComponent({ my: { doctor } }, [{ key: 'my.doctor', value }])
  expect([...right, ...wrong].filter(isShown)).toEqual(right)
})

test('a question is checked only while it is shown', () => {
  const hasPcp = [{ key: 'hasPcp', value: ['true'] }]
  const sections = [
    {
      ...ask({
        type: 'number',
        validation: [required],
        showWhen: [{ key: 'doctor.name', value: ['has_value'] }],
      }),
      showWhen: hasPcp,
    },
  ]
  const found = (values: object) => Object.keys(errors(values, ...sections)).length
  expect(found({ hasPcp: true, doctor: { name: 'Ana' } })).toBe(1)
  expect(found({ hasPcp: 'true', doctor: { name: 'Ana' }, answer: '12a' })).toBe(1)
  expect(found({ hasPcp: 'true', doctor: { name: '' }, answer: '12a' })).toBe(0)
  expect(found({ hasPcp: 'false', doctor: { name: 'Ana' }, answer: '12a' })).toBe(0)
  expect(found({ hasPcp: 'true' })).toBe(0)
})

const surgeries = ask({
  key: 'surgeries',
  type: 'objectList',
  showWhen: [{ key: 'had', value: ['true'] }],
  validation: [rule('min', 1, 'mustMakeSurgerySelection')],
  optionsSchema: ask(
    { key: 'name', validation: [required] },
    { key: 'kind', type: 'hidden', defaultValue: 'planned' },
    { key: 'year', type: 'number', validation: [required], showWhen: [{ key: 'x.name', value: ['Knee'] }] },
  ).questions,
})

test('the rows of a list are checked one by one, and their conditions read the row', () => {
  const knee = { name: 'Knee', year: '' }
  expect(errors({ had: 'true', surgeries: [knee, { name: '' }, { name: 'Eye' }] }, surgeries)).toEqual({
    'surgeries.0.year': 'Required',
    'surgeries.1.name': 'Required',
  })
  expect(Object.keys(errors({ had: 'true', surgeries: [] }, surgeries))).toEqual(['surgeries.root'])
  expect(errors({ had: 'false', surgeries: [knee] }, surgeries)).toEqual({})
})

test('a page starts with what is known, as its questions hold it', () => {
  const file = new Blob()
  const page = {
    sections: [
      surgeries,
      ask(
        { key: 'father.age', type: 'number' },
        { key: 'father.job', defaultValue: 'baker' },
        { key: 'smokes', type: 'radio' },
        { key: 'conditions', type: 'checklist' },
        { key: 'doctor', type: 'pcpSearch', defaultValue: 'x' },
        { key: 'children', defaultValue: 0 },
      ),
    ],
  }
  const blank = { name: '', kind: 'planned', year: '' }
  expect(startingValues(page, {}, formRules)).toEqual({
    surgeries: [blank],
    father: { age: '', job: 'baker' },
    smokes: '',
    conditions: [],
    doctor: undefined,
    children: '',
  })
  const known = {
    surgeries: [{ name: 'Knee' }, { name: 'Eye', year: 2015 }],
    father: null,
    smokes: false,
    conditions: null,
    picked: file,
    elsewhere: { kept: [1] },
  }
  const before = structuredClone({ ...known, picked: undefined })
  const started = startingValues(page, known, formRules)
  expect(started).toMatchObject({
    surgeries: [
      { ...blank, name: 'Knee' },
      { name: 'Eye', year: 2015 },
    ],
    father: { age: '', job: 'baker' },
    smokes: 'false',
    conditions: [],
    elsewhere: { kept: [1] },
  })
  expect(started.picked).toBe(file)
  expect({ ...known, picked: undefined }).toEqual(before)
  expect(generateInitialValuesFromQuestions(surgeries.questions[0]!.optionsSchema!)).toEqual({
    name: '',
    kind: '',
    year: '',
  })
})

test('what is left unsent comes back to its own page, until its question was answered elsewhere', () => {
  const form = {
    rules: formRules,
    pages: [
      { sections: [surgeries, ask({ key: 'city' })] },
      { sections: [ask({ key: 'city' })] },
      { sections: [ask({ key: 'doctor', type: 'pcpSearch' })] },
      // This page also has the question for the city, but doesn't show it.
      { sections: [ask({ key: 'city', showWhen: [{ key: 'other', value: ['yes'] }] })] },
    ],
  }
  const [knee, eye] = ['Knee', 'Eye'].map(name => ({ name, kind: '', year: '' }))
  const start = { surgeries: [knee, eye], city: 'Reno', other: 1 }
  const opened = openForm(form, start)
  const left = storeTypedValues(form, opened, 0, { surgeries: [eye], city: 'Elko', other: 2 })
  const typed = storeTypedValues(form, left, 2, { ...start, providerName: 'smith' })
  expect(pageValues(form, typed, 0)).toEqual({ surgeries: [eye], city: 'Elko', other: 1 })
  expect(pageValues(form, typed, 1)).toEqual(start)
  expect(pageValues(form, typed, 2)).toEqual({ ...start, providerName: 'smith' })
  expect(pageValues(form, submitPage(form, typed, 3, start), 0).city).toBe('Elko')
  const answeredElsewhere = submitPage(form, typed, 1, start)
  expect(pageValues(form, answeredElsewhere, 0)).toEqual({ ...start, surgeries: [eye] })
  expect(pageValues(form, submitPage(form, answeredElsewhere, 0, start), 0)).toEqual(start)
})

test.each([
  ['still what it was', { city: 'Reno' }, 'Elk'],
  ['another answer', { city: 'Ely' }, 'Ely'],
  ['what was sent before, although nobody has heard of it', { city: 'El' }, 'Elk'],
])('a form that opens with a draft while the server has %s', (_, stored, shown) => {
  const form = { rules: formRules, pages: [{ sections: [ask({ key: 'city' })] }] }
  const base = { city: 'Reno' }
  const draft = { base, sent: { city: 'El' }, submitted: base, typed: { 0: { city: 'Elk' } } }
  expect(pageValues(form, openForm(form, stored, draft), 0).city).toBe(shown)
  // The same for a page that was submitted.
  const submitted = { ...draft, submitted: { city: 'Elk' }, typed: {} }
  expect(pageValues(form, openForm(form, stored, submitted), 0).city).toBe(shown)
})

test('the answers just given decide which pages there are, and which is the last', () => {
  const pages = [
    {},
    { showWhen: [{ key: 'had', value: ['true'] }] },
    { showWhen: [{ key: 'x', value: ['1'] }] },
  ]
  expect(visiblePages(pages, { x: '1' })).toEqual([pages[0], pages[2]])
  expect(visiblePages(pages, { x: '1' }, pages.slice(0, 2))).toEqual(pages)
  expect(isLastPage(pages, pages[0]!, { had: 'true' })).toBe(false)
  expect(isLastPage(pages, pages[0]!, { had: 'false' })).toBe(true)
  expect(isLastPage(pages, pages[1]!, { had: 'true' })).toBe(true)
})
