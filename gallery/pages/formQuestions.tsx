/*
 * Renders the question kinds of a dynamic form from short rows, in the states empty, answered,
 * submitted and waiting for a service. Questions turns the rows into a schema section, works out
 * the starting values and the check from that same section, and puts a Form with a
 * DynamicFormSection inside a context whose client answers, refuses or stays silent. The kinds
 * that ask a service are each put in a form of their own by CheckedQuestions. Keys are made of
 * type and position, so the order of the rows matters.
 */
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Form, SubmitContext } from '@zelto/components/forms/Form'
import { DynamicFormSection } from '@zelto/experiences/dynamicForm/DynamicFormSection'
import { formRules } from '@zelto/experiences/dynamicForm/formRules'
import { createPageCheck } from '@zelto/forms/engine/answerErrors'
import { startingValues } from '@zelto/forms/engine/startingValues'
import { useValidationLocale } from '@zelto/forms/useValidationLocale'
import { noop } from '@zelto/utils/noop'
import { type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { useContext, useEffect, useMemo } from 'react'
import { makeEnrollmentClient } from '../makeEnrollmentClient'
import { type Page } from '../Page'
import { pictures } from '../pictures'

/**
 * The answer is used only when the form is to be filled; kinds without one put undefined there to
 * keep the position. The last part extends or overrides the question built from the first two.
 */
type Row = [type: string, label: string | null, answer?: unknown, more?: Partial<DynamicFormQuestionSchema>]

/**
 * Value and label are the same key: optionsOf('pcp') gives one option with pcp as both. Options
 * with a description or a boolean value are written out instead.
 */
const optionsOf = (...keys: string[]) => keys.map(key => ({ value: key, label: key }))
const required = [{ type: 'required', label: 'required' }]
const bold = { styleB: { weight: 'bold' } }

/** The kinds that hold an answer, each with one. */
const FIELDS: Row[] = [
  ['text', 'firstName', 'Ana'],
  ['number', 'whatYearSurgery', '2011', { description: 'yearFormatString' }],
  ['password', 'password', 'correct horse'],
  ['textArea', 'moreDetails', 'No sugar\nNo bread'],
  ['date', 'dateOfBirth', '02/29/1980', { description: 'dateFormatString' }],
  ['phone', 'phone', '415-555-0132', { description: 'phoneFormatString' }],
  [
    'typeahead',
    'specialty',
    'pcp',
    {
      placeholder: 'select',
      options: optionsOf('cardiologist', 'endocrinologist', 'internist', 'oncologist', 'pcp', 'other'),
    },
  ],
  [
    'dropdown',
    'surgeryNameDescription',
    'Hip replacement',
    {
      isCreatable: true,
      placeholder: 'select',
      options: optionsOf('heartSurgery', 'gallbladderRemoval', 'gastricBypass', 'lapBandSurgery'),
    },
  ],
  [
    'dropdown',
    null,
    'socialMediaAds',
    { placeholder: 'howHear', options: optionsOf('emailFromWork', 'snailMail', 'socialMediaAds') },
  ],
  [
    'select',
    'primaryLanguage',
    'spanish',
    { placeholder: 'selectLanguage', options: optionsOf('english', 'spanish') },
  ],
  [
    'dropdownSelect',
    null,
    'female',
    { placeholder: 'gender', options: optionsOf('female', 'male', 'other') },
  ],
  [
    'radio',
    'havePcp',
    true,
    {
      description: 'pcpDefinition',
      options: [
        { value: true, label: 'yes' },
        { value: false, label: 'no' },
      ],
    },
  ],
  [
    'checklist',
    'haveConditions',
    ['gout', 'bloodDisease'],
    {
      description: 'checkAllThatApply',
      exclusiveWith: 'noneOfTheAbove',
      options: [
        { value: 'bloodDisease', label: 'bloodDisease', description: 'bloodDiseaseDescription' },
        ...optionsOf('gout', 'noneOfTheAbove'),
      ],
    },
  ],
  ['checkbox', 'readAndAcknowledgeAOBBold', true, { interpolation: bold }],
  ['checkbox', 'pellarWaitlistQuestionsSupport', true, { interpolation: { a: 'https://zelto.example' } }],
  [
    'objectList',
    null,
    [{ name: 'Knee', year: 2011 }],
    {
      addLabel: 'addSurgery',
      optionsSchema: [
        { key: 'name', type: 'text', label: 'surgeryNameDescription', validation: required },
        { key: 'year', type: 'number', label: 'whatYearSurgery', placeholder: 'yearFormatString' },
      ],
    },
  ],
  ['fileUpload', 'insuranceFormHeader', 'blob:sample'],
]

/** The file that an upload holds stands beside its address. */
const FILES = { fileUpload16_metadata: new File([], 'insurance-card.pdf') }

const INFORMATION: Row[] = [
  ['callout', 'pleaseNote', undefined, { description: 'needSafeShippingAddress', interpolation: bold }],
  ['callout', null, undefined, { intent: 'info', description: 'onlySubmitOnceWarning' }],
  ['description', 'needSafeShippingAddress', undefined, { interpolation: bold }],
  [
    'linkOptions',
    null,
    undefined,
    {
      linkOptions: [
        { url: 'https://zelto.example/call', labelMessageKey: 'viewCallDetails' },
        { url: 'https://zelto.example/cancel', labelMessageKey: 'cancelCall' },
      ],
    },
  ],
  [
    'iconItem',
    'scheduleYourIntakeCall',
    undefined,
    { icon: 'SchedulingCalendar', description: 'pickCallDateTime' },
  ],
  ['dateTimeConfirmation', null, undefined, { date: 'Tuesday, March 3, 2026', time: '9:30 AM PST' }],
  [
    'patientTestimony',
    'patientTestimonyOneTestimonyHeader',
    undefined,
    {
      testimony: 'patientTestimonyOneTestimonyTitle',
      avatarUrl: pictures.person.uri,
      description: 'patientTestimonyOneTestimonyDescription',
      patientInfo: 'patientTestimonyOneInfo',
    },
  ],
  [
    'informationalContent',
    'patientTestimonyTwoTestimonyHeader',
    undefined,
    {
      title: 'patientTestimonyTwoTestimonyTitle',
      imageUrl: pictures.good.uri,
      icon: 'FoodChecklistIconLarge',
      description: 'patientTestimonyTwoTestimonyDescription',
      quoterInfo: 'patientTestimonyTwoInfo',
    },
  ],
]

/** The kinds that ask a service, or show what one has answered. Each changes other answers of its form. */
const CHECKED: Row[][] = [
  [['addressValidation', null]],
  [['insuranceValidation', null]],
  [['pcpSearch', 'searchWithin', undefined, { placeholder: 'enterProvider' }]],
]

/**
 * Serves as both sides of the comparison in entered, so the two differ only where entered
 * overrides it.
 */
const insured = {
  firstName: 'Ana',
  lastName: 'Ruiz',
  dateOfBirth: '02/29/1980',
  gender: 'female',
  insuranceCarrier: 'Example Health',
  groupId: '1200',
  memberId: 'X100',
}

/**
 * Besides the address and the provider name, this holds an eligibility response whose two sides
 * differ in one place: memberId is X100 in the original and X1000 in the suggestion. The
 * discrepancies list has to name that same field, and does so in snake case.
 */
const entered = {
  shippingAddress1: '12 Mill Road',
  shippingCity: 'San Fransisco',
  shippingState: 'CA',
  shippingZip: '94105',
  postalZip: '94105',
  providerName: 'Smith',
  eligibilityResponse: {
    originalInformation: insured,
    suggestedInformation: { ...insured, memberId: 'X1000' },
    discrepancies: ['member_id'],
  },
}

/**
 * Wraps the client in the shape that Questions gives to ZeltoContextComponents; send decides how a
 * request ends.
 */
const clientThat = (send: () => Promise<unknown>) => ({ enrollmentClient: makeEnrollmentClient(send) })
const answering = clientThat(() => Promise.resolve())
/**
 * The rejection is made inside the function, so it arises with a request. A promise rejected up
 * front would be reported as unhandled before anything used it.
 */
const refusing = clientThat(() => Promise.reject(new Error('Refused')))
/**
 * The executor neither resolves nor rejects, so what send returns stays pending for good and the
 * waiting state can be looked at.
 */
const silent = clientThat(() => new Promise(noop))

/** Submits the form at once, and again in another language: the errors are then in that one. */
const Submitted = ({ texts }: { texts: unknown }) => {
  // Comes from the Form around it, so this component has to be rendered inside one; with no submit
  // in the context, nothing happens.
  const submit = useContext(SubmitContext)
  useEffect(() => submit?.(), [submit, texts])
  return null
}

interface Props {
  rows: Row[]
  /** What the form knows besides the answers. */
  known?: object
  isFilled?: boolean
  isSubmitted?: boolean
  /**
   * Left out, it is silent, so a sample that names no client keeps its requests waiting.
   */
  client?: typeof silent
}

const Questions = ({ rows, known, isFilled = false, isSubmitted = false, client = silent }: Props) => {
  const texts = useValidationLocale()
  // The memo keeps the section and the answers the same objects while rows and isFilled don't
  // change. The rows are constants of this module, so a change of language doesn't rebuild them.
  const { section, answers } = useMemo(() => {
    // The position keeps keys unique even for a type used twice: the dropdowns become dropdown7
    // and dropdown8, and the upload is fileUpload16, the name on which FILES relies. A row put in
    // before the upload shifts its number, and FILES must follow. What a row adds comes last, so
    // it can replace the required rule.
    const questions = rows.map(([type, label, , more], index): DynamicFormQuestionSchema => ({
      key: `${type}${index}`,
      type,
      label,
      validation: required,
      ...more,
    }))
    const given = rows.map(([, , answer], index) => [questions[index]!.key, answer])
    return { section: { questions }, answers: isFilled ? Object.fromEntries(given) : {} }
  }, [rows, isFilled])
  // Starting values and check are both made from this page, so they can't speak of different
  // questions. Answers are spread after known and win where both have a key.
  const page = { sections: [section] }
  return (
    <ZeltoContextComponents value={client}>
      <Form
        initialValues={startingValues(page, { ...known, ...answers }, formRules)}
        validate={createPageCheck(page, formRules, texts)}
        onSubmit={noop}
        onInvalid={noop}
        style={{ width: '100%' }}
      >
        <DynamicFormSection schema={section} />
        {isSubmitted && <Submitted texts={texts} />}
      </Form>
    </ZeltoContextComponents>
  )
}

/**
 * Each list gets its own Form, so the answers that one kind changes don't reach the others. The
 * lists are constant, so the index will do as a key.
 */
const CheckedQuestions = (props: Omit<Props, 'rows'>) =>
  CHECKED.map((rows, index) => <Questions key={index} rows={rows} {...props} />)

export const formQuestions: Page = {
  title: 'Questions of a form',
  samples: {
    'Every kind that holds an answer': () => <Questions rows={FIELDS} />,
    'Every kind that holds an answer, answered': () => <Questions isFilled rows={FIELDS} known={FILES} />,
    'Every kind that holds an answer, submitted without one': () => <Questions isSubmitted rows={FIELDS} />,
    'Kinds that only inform': () => <Questions rows={INFORMATION} />,
    'Kinds that ask a service, while it answers': () => <CheckedQuestions known={{ postalZip: '94105' }} />,
    'Kinds that ask a service, answered': () => <CheckedQuestions known={entered} client={answering} />,
    'Kinds that ask a service, refused': () => (
      <CheckedQuestions isSubmitted known={entered} client={refusing} />
    ),
  },
}
