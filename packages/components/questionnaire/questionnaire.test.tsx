/*
 * Tests the questionnaire form from typed text or pressed button to the stored response, and the
 * validation, the text of answers and the observation fields on their own. `question` and `limit`
 * build the items, and `showQuestionnaire` plays the caller that keeps the response and passes it
 * back at each change. What is expected is mostly the whole response, so an answer that gets lost
 * or stored twice makes a test fail.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { intlFor } from '@zelto/utils/messages'
import { formatZeltoMessageOrString } from '@zelto/utils/zeltoMessage'
import { useState } from 'react'
import { ZeltoContext } from '../context/ZeltoContext'
import { textFromAnswer } from './answers'
import { type Questionnaire, type QuestionnaireItem, type QuestionnaireResponse } from './fhir'
import { FhirObservationInput } from './FhirObservationInput'
import { FhirQuestionnaire } from './FhirQuestionnaire'
import { validateAnswer } from './validateAnswer'

const limit = (name: string, value: object) => ({
  url: `http://hl7.org/fhir/StructureDefinition/${name}`,
  ...value,
})
/**
 * The code matters: a question without one gets no text field, and `type` below finds the field by
 * its `linkId`. Values in `rest` replace the defaults.
 */
const question = (linkId: string, rest: Partial<QuestionnaireItem> = {}): QuestionnaireItem => ({
  linkId,
  type: 'decimal',
  code: [{ code: linkId, display: linkId }],
  ...rest,
})

const limits = [limit('minValue', { valueDecimal: 0 }), limit('maxValue', { valueDecimal: 738 })]
const pattern = (valueString: string) => [...limits, limit('regex', { valueString })]

// Both limits are themselves allowed. A pattern permits texts besides numbers: "> 5" matches it,
// while "5" passes as a number without matching. If the pattern isn't a valid expression, as "(",
// the check for a number remains.
test.each([
  ['-1', limits, 'Value should be above 0'],
  ['0', limits, undefined],
  ['738', limits, undefined],
  ['739', limits, 'Value should be below 738'],
  ['1,200', limits, 'Not a numeric value'],
  ['', limits, undefined],
  ['> 5', pattern('^[<>] \\d{1,3}$'), undefined],
  ['5 mg', pattern('^[<>] \\d{1,3}$'), 'Does not match format: ^[<>] \\d{1,3}$'],
  ['5', pattern('^[<>] \\d{1,3}$'), undefined],
  ['5 mg', pattern('('), 'Not a numeric value'],
])('"%s" in a field for a number: %#', (text, extension, error) => {
  const { formatZeltoMessage } = formatZeltoMessageOrString(intlFor('en'))
  expect(formatZeltoMessage(validateAnswer(question('q', { extension }), text))).toBe(error ?? '')
})

const showQuestionnaire = (questionnaire: Questionnaire) => {
  let latest: QuestionnaireResponse | undefined
  const Page = () => {
    const [response, setResponse] = useState<QuestionnaireResponse>()
    latest = response
    return (
      <FhirQuestionnaire
        questionnaire={questionnaire}
        questionnaireResponse={response}
        setQuestionnaireResponse={setResponse}
      />
    )
  }
  render(
    <ZeltoContext theme={designTokens.base}>
      <Page />
    </ZeltoContext>,
  )
  // A function, because `latest` changes with each render. A value returned here would stay as it
  // was at the start.
  return () => latest?.item
}
const type = (linkId: string, text: string) => fireEvent.changeText(screen.getByTestId(linkId), text)

// The number 0 has to show as "0" and not as an empty field. "> 5" is found in `valueString`,
// because the field for decimals is missing from that answer.
test.each([
  ['decimal', { valueDecimal: 0 }, '0'],
  ['decimal', { valueString: '> 5' }, '> 5'],
  ['quantity', { valueQuantity: { value: 5.7, unit: '%' } }, '5.7'],
  ['code', { valueCoding: { code: '1', display: 'Good' } }, 'Good'],
  ['string', undefined, ''],
])('the text of an answer of type %s: %j', (kind, answer, text) => {
  expect(textFromAnswer(question('q', { type: kind }), answer)).toBe(text)
})

test('groups that start together all get their item, which also holds the answers of their groups', () => {
  const group = (linkId: string, item: QuestionnaireItem[]) => ({ linkId, type: 'group', item })
  const items = showQuestionnaire({
    item: [group('blood', [question('a1c'), group('lipids', [question('ldl')])]), group('urine', [])],
  })
  // Both groups report before the page renders again. If each started from the rendered response,
  // "urine" would overwrite "blood".
  expect(items()).toEqual([
    { linkId: 'blood', item: [] },
    { linkId: 'urine', item: [] },
  ])
  // The text is stored as typed. Converted to the number 5, it would lose the point while the
  // person is still typing.
  type('a1c', '5.')
  type('ldl', 'abc')
  // "ldl" lies directly in "blood", since the questions of a subgroup take its place. So there is
  // no item for "lipids".
  expect(items()![0]!.item).toEqual([
    { linkId: 'a1c', answer: [{ valueDecimal: '5.' }] },
    { linkId: 'ldl', answer: [{ valueDecimal: 'abc' }] },
  ])
  expect(screen.getByTestId('ldl')).toHaveDisplayValue('abc')
  expect(screen.getByText('Not a numeric value')).toBeTruthy()
})

test('a question and those inside it keep their answers, whichever comes first', () => {
  const inner = question('since', { type: 'quantity' })
  const items = showQuestionnaire({ item: [question('pain', { type: 'string', item: [inner] })] })
  // "pain" has no response item yet, so this creates one that has nested answers but no `answer`
  // of its own. The next two steps must each keep what the other stored.
  type('since', '3')
  type('pain', 'knee')
  type('since', '4')
  expect(items()).toEqual([
    {
      linkId: 'pain',
      answer: [{ valueString: 'knee' }],
      item: [{ linkId: 'since', answer: [{ valueQuantity: { value: '4' } }] }],
    },
  ])
})

test('a choice takes the place of the one before', () => {
  const contained = [
    {
      id: 'moods',
      compose: {
        include: [
          {
            concept: [
              { code: '1', display: 'Good' },
              { code: '2', display: 'Bad' },
            ],
          },
        ],
      },
    },
  ]
  const items = showQuestionnaire({
    item: [question('mood', { type: 'choice', options: { reference: '#moods' } })],
    contained,
  })
  fireEvent.press(screen.getByText('Good'))
  fireEvent.press(screen.getByText('Bad'))
  expect(items()).toEqual([{ linkId: 'mood', answer: [{ valueCoding: { code: '2', display: 'Bad' } }] }])
  // `getByRole` throws if several buttons match, so this also shows that "Good" is no longer
  // selected.
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Bad')
})

// A blank field has no value but isn't an error, whereas "1,200" is one, because `Number` doesn't
// accept the comma.
test.each([
  ['1200', 1200, false],
  ['1,200', undefined, true],
  ['abc', undefined, true],
  [' ', undefined, false],
])('an observation typed as "%s" has the value %s', (text, value, isWrong) => {
  const setObservation = jest.fn()
  const member = { id: 'ldl', code: { text: 'LDL' }, valueQuantity: { value: 0, unit: 'mg/dL' } }
  render(
    <ZeltoContext theme={designTokens.base}>
      <FhirObservationInput
        observation={{ hasMember: [{ id: 'hdl' }, member] }}
        setObservation={setObservation}
      />
    </ZeltoContext>,
  )
  expect(screen.getByLabelText('LDL')).toHaveDisplayValue('0')
  fireEvent.changeText(screen.getByLabelText('LDL'), text)
  // Each field also reports once when it appears, so only the last call counts. It contains the
  // changed member alone, without the observation around it.
  expect(setObservation).toHaveBeenLastCalledWith({ ...member, valueQuantity: { value, unit: 'mg/dL' } })
  expect(screen.queryByText('Not a numeric value') !== null).toBe(isWrong)
})
