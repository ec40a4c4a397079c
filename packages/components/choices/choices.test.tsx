/*
 * Tests the choice fields inside a real `Form`: they press options by their accessible names, send
 * the form and compare the submitted values. `show` renders the fields with the theme, initial
 * values and fixed validation errors, and `press` acts like the person. Other tests look at the
 * rendered rows for labels, error marks and the change to a narrow layout.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ReactNode } from 'react'
import { SubmitButton } from '../buttons/SubmitButton'
import { ZeltoContext } from '../context/ZeltoContext'
import { Form } from '../forms/Form'
import { CheckboxField, CheckboxListField, RadioInputListField } from './choiceFields'
import { RadioChooser } from './RadioChooser'
import { RadioChooserRowField } from './RadioChooserRowField'

const submitted = jest.fn()
/**
 * `validate` returns the same `errors` whatever was entered, so a test sets the outcome of
 * validation in advance.
 */
const show = (fields: ReactNode, initialValues = {}, errors = {}) =>
  render(
    <ZeltoContext theme={designTokens.base}>
      <Form initialValues={initialValues} onSubmit={submitted} validate={() => errors}>
        {fields}
        <SubmitButton labelMessage="Send" />
      </Form>
    </ZeltoContext>,
  )
// Validation takes a few turns of the event loop.
const press = (...names: string[]) =>
  act(async () => {
    // The names of one call are pressed in the same `act`, without waiting in between.
    for (const name of names) fireEvent.press(screen.getByLabelText(name))
  })

// The mock is shared, so calls left from an earlier test could otherwise satisfy
// `toHaveBeenCalledWith`.
beforeEach(() => submitted.mockClear())

const options = ['red', 'blue', 'none'].map(value => ({ value, label: value }))

// Each case gives a title, the fields, the initial values, the names to press in order and the
// values expected on submit. In the second case the presses b, a, b add b, add a and take b away
// again, which leaves only a.
test.each<[string, () => ReactNode, object, string[], object]>([
  [
    'a checkbox without a value is on or off',
    () => <CheckboxField name="f" labelMessage="on" />,
    {},
    ['on'],
    { f: true },
  ],
  [
    'checkboxes of one field add to its list, whatever it held',
    () =>
      ['a', 'b'].map(value => (
        <CheckboxField key={value} multiple name="f" value={value} labelMessage={value} />
      )),
    { f: '' },
    ['b', 'a', 'b'],
    { f: ['a'] },
  ],
  [
    'the exclusive value of a list clears the others',
    () => <CheckboxListField name="f" options={options} exclusiveWith="none" />,
    { f: ['red', 'blue'] },
    ['none'],
    { f: ['none'] },
  ],
  [
    'of radios the last press counts',
    () => <RadioInputListField name="f" options={options} />,
    {},
    ['red', 'blue'],
    { f: 'blue' },
  ],
])('%s', async (_, fields, initialValues, names, values) => {
  // One `press` per name, so that the form has rendered the result of a press before the next one
  // builds on it.
  show(fields(), initialValues)
  for (const name of names) await press(name)
  await press('Send')
  expect(submitted).toHaveBeenCalledWith(values)
})

// The visible text gets a zero-width space after the slash between the long words, but the
// accessible name stays the plain label. The short pairs in the second label stay unchanged.
test('a line can end within a long pair of words, which has the same name as before', () => {
  const labels = ['High blood pressure/hypertension', 'mg/dl on 12/05']
  show(<CheckboxListField name="f" options={labels.map(label => ({ value: label, label }))} />)
  for (const label of labels) expect(screen.getByLabelText(label)).toBeTruthy()
  expect(screen.getByText('High blood pressure/\u200Bhypertension')).toBeTruthy()
  expect(screen.getByText(labels[1]!)).toBeTruthy()
})

describe('RadioChooser', () => {
  const chooser = (
    <RadioChooser
      header="This week"
      options={['0', '1']}
      optionLabelMessages={['Never', 'Often']}
      testID="week"
    >
      <RadioChooserRowField name="sleep" labelMessage="Slept badly" />
      <RadioChooserRowField name="pain" labelMessage="Had pain" />
    </RadioChooser>
  )
  // Both rows have answers called "Never" and "Often", so the search has to stay within the row of
  // the question.
  const answer = (question: string, label: string) =>
    within(screen.getByLabelText(question)).getByLabelText(label)

  test('each row answers its own question', async () => {
    show(chooser, { pain: '0' })
    await act(async () => fireEvent.press(answer('Slept badly', 'Often')))
    await press('Send')
    expect(submitted).toHaveBeenCalledWith({ sleep: '1', pain: '0' })
  })

  test('a row without an answer is marked once the form was sent', async () => {
    show(chooser, {}, { pain: 'Required' })
    // A function, because the rows have to be read again after sending.
    const marked = () =>
      ['Slept badly', 'Had pain'].map(row => screen.getByLabelText(row).props['aria-invalid'])
    expect(marked()).toEqual([false, false])
    await press('Send')
    expect(marked()).toEqual([false, true])
  })

  test('without room for columns each answer has its own label', () => {
    show(chooser)
    expect(screen.getAllByText('Often')).toHaveLength(1)
    const { parent } = screen.getByTestId('week-header')
    // Tests have no real layout, so the width is reported by hand. "Often" is first found once for
    // both rows, then once in each of the two rows.
    fireEvent(parent!, 'layout', { nativeEvent: { layout: { width: 240 } } })
    expect(screen.getAllByText('Often')).toHaveLength(2)
  })
})
