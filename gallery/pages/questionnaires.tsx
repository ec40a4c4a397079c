/*
 * Shows questionnaire components with data in the shape of FHIR resources. Small helpers build the
 * repeated parts of that data, and the constants assemble them into a questionnaire, a set of
 * choices and an observation. Where a component edits a response, Kept hands the current value and
 * a setter to its render function, so an answer goes up through the setter and comes back down as
 * a prop. The observation input has a setter that drops what it gets, so its observation prop
 * stays the same constant.
 */
import { Spacer } from '@zelto/components/layout/layout'
import {
  type Observation,
  type Questionnaire,
  type QuestionnaireResponse,
  type ResponseItem,
} from '@zelto/components/questionnaire/fhir'
import { FhirObservationInput } from '@zelto/components/questionnaire/FhirObservationInput'
import { FhirQuestionItem } from '@zelto/components/questionnaire/FhirQuestionItem'
import { FhirQuestionnaire } from '@zelto/components/questionnaire/FhirQuestionnaire'
import { ObservationBlock } from '@zelto/components/questionnaire/ObservationBlock'
import { Body } from '@zelto/components/text/textFamily'
import { Kept } from '../Kept'
import { type Page } from '../Page'

/**
 * The unit travels as the display text of a coding, whereas the limits below travel as decimals,
 * so each kind of extension has its own value field.
 */
const unit = (display: string) => ({
  url: 'http://hl7.org/fhir/StructureDefinition/questionnaire-unit',
  valueCoding: { display },
})
/**
 * The name becomes the last segment of the URL and must match the extension's name exactly:
 * limit('minValue', 55) gives a URL ending in /minValue with a valueDecimal of 55.
 */
const limit = (name: string, valueDecimal: number) => ({
  url: `http://hl7.org/fhir/StructureDefinition/${name}`,
  valueDecimal,
})
/**
 * Uses one code both as linkId and as the code of the item, so the two stay equal. In FHIR a
 * linkId ties an answer to its question and has to be unique within a questionnaire, so a code
 * must not be reused for a second item here.
 */
const named = (code: string, display: string) => ({ linkId: code, code: [{ code, display }] })

/**
 * Covers nesting in two ways: a group that holds questions, and a question that has a child
 * question of its own. LDL has numeric limits from 55 to 738. The pattern for triglycerides
 * requires a sign in front: it matches <45 and > 500, but not 45 alone. The backslash is doubled
 * because the pattern is written inside a string.
 */
const LAB_RESULTS: Questionnaire = {
  item: [
    {
      linkId: 'lipids',
      type: 'group',
      code: [{ display: 'Lipid panel' }],
      item: [
        {
          ...named('ldl', 'LDL cholesterol'),
          type: 'decimal',
          extension: [unit('mg/dL'), limit('minValue', 55), limit('maxValue', 738)],
        },
        {
          ...named('triglycerides', 'Triglycerides'),
          type: 'decimal',
          extension: [
            unit('mg/dL'),
            { url: 'http://hl7.org/fhir/StructureDefinition/regex', valueString: '^[<>] ?\\d+$' },
          ],
        },
      ],
    },
    {
      ...named('comment', 'Comment of the laboratory'),
      type: 'string',
      item: [{ ...named('author', 'Written by'), type: 'string' }],
    },
  ],
}

/**
 * The id is the target of the reference '#frequencies' in the choice question, where the leading #
 * points to a contained resource. Renaming one means renaming the other. The display of code 1 is
 * also the answer with which that sample starts.
 */
const FREQUENCIES = {
  id: 'frequencies',
  compose: {
    include: [
      {
        concept: [
          { code: '0', display: 'Not at all' },
          { code: '1', display: 'Several days' },
          { code: '2', display: 'More than half of the days, or nearly every day of the last two weeks' },
        ],
      },
    ],
  },
}

/**
 * The second member has a unit but no value, so the input is shown once with a number and once
 * still to be filled in.
 */
const PRESSURE: Observation = {
  hasMember: [
    { id: 'systolic', code: { text: 'Systolic' }, valueQuantity: { value: 120, unit: 'mm Hg' } },
    { id: 'diastolic', code: { text: 'Diastolic' }, valueQuantity: { unit: 'mm Hg' } },
  ],
}

/**
 * The first sample starts without a response. The cast on undefined widens the type that Kept
 * works with, so that its setter accepts a response later. Until one is set, JSON.stringify
 * returns undefined and the text below the form has no content.
 */
export const questionnaires: Page = {
  title: 'Questionnaires',
  samples: {
    'FhirQuestionnaire with the response that it makes': () => (
      <Kept start={undefined as QuestionnaireResponse | undefined}>
        {(response, setResponse) => (
          <>
            <FhirQuestionnaire
              questionnaire={LAB_RESULTS}
              questionnaireResponse={response}
              setQuestionnaireResponse={setResponse}
            />
            <Body testID="response">{JSON.stringify(response)}</Body>
          </>
        )}
      </Kept>
    ),
    'FhirQuestionItem with choices': () => (
      <Kept
        start={{ linkId: 'interest', answer: [{ valueCoding: { display: 'Several days' } }] } as ResponseItem}
      >
        {(response, setResponse) => (
          <FhirQuestionItem
            questionItem={{
              linkId: 'interest',
              type: 'choice',
              code: [],
              text: 'Little interest or pleasure in doing things',
              options: { reference: '#frequencies' },
            }}
            contained={[FREQUENCIES]}
            questionnaireResponseItem={response}
            setQuestionnaireResponseItem={setResponse}
          />
        )}
      </Kept>
    ),
    'FhirObservationInput for the members of an observation': () => (
      <FhirObservationInput
        observation={PRESSURE}
        setObservation={() => {}}
        verticalSpacer={<Spacer height={8} />}
      />
    ),
    // Here the name comes from a coding's display, while the members of PRESSURE carry theirs as
    // code.text.
    ObservationBlock: () => (
      <ObservationBlock
        observation={{
          code: { coding: [{ display: 'Hemoglobin A1c' }] },
          valueQuantity: { value: 5.7, unit: '%' },
        }}
      />
    ),
  },
}
