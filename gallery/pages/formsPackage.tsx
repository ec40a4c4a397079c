/*
 * Shows the forms package's DynamicForm with a sample questionnaire, and a few separate controls.
 * Three lists of questions make up the three pages of the questionnaire; two more schemas are
 * derived from it, one with the sections on a single page and one with just the state question.
 * Portal keeps the current page and passes it to the form, which reports back through onSubmit,
 * onGoBack and onSkip, so the page is turned here and not in the form. PortalTexts around it
 * supplies the wording for the label keys.
 */
import { DynamicForm } from '@zelto/forms/dynamicForm/DynamicForm'
import { FormCheckboxButton, FormRadioInputList } from '@zelto/forms/formChoices'
import { FormImagePickerInput } from '@zelto/forms/FormImagePickerInput'
import { FormProvider, useForm } from '@zelto/forms/formOperations'
import { FormPasswordInput } from '@zelto/forms/FormPasswordInput'
import { translations } from '@zelto/translations/formsTree'
import { messages, translations as appTranslations } from '@zelto/translations/messages'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { noop } from '@zelto/utils/noop'
import { type FormsPackageFormSchema, type FormsPackageQuestionSchema } from '@zelto/wire/formsPackageForm'
import { type ComponentProps, type ReactNode, useState } from 'react'
import { IntlProvider, useIntl } from 'react-intl'
import { View } from 'react-native'
import { type Page } from '../Page'
import { SampleLine } from '../SampleLine'
import { READING_TYPES } from '../sampleOptions'

const required = { type: 'required' }

/**
 * Makes the label key out of a branch of the texts and the value: options('common.primitives',
 * 'yes') gives the value yes with the label common.primitives.yes. It fits only where the value
 * equals the last part of the key.
 */
const options = (branch: string, ...names: string[]) =>
  names.map(name => ({ value: name, label: `${branch}.${name}` }))

/**
 * The length rules fit the formatted text, separators included: 02/29/1980 has 10 characters and
 * 415-555-0132 has 12. A dot in a key stands for nesting, so the sample answer to home.state is
 * the state inside home.
 */
const contact: FormsPackageQuestionSchema[] = [
  {
    key: 'name',
    type: 'text',
    label: 'common.profile.firstName',
    description: 'common.profile.legalFirstNameDescription',
    validation: [required],
  },
  {
    key: 'born',
    type: 'date',
    label: 'common.profile.dateOfBirth',
    placeholder: 'common.forms.dateFormatString',
    validation: [{ type: 'length', value: 10, label: 'common.forms.invalidDate' }],
  },
  {
    key: 'phone',
    type: 'phone',
    label: 'common.profile.phone',
    placeholder: 'common.forms.phoneFormatString',
    validation: [required, { type: 'length', value: 12, label: 'common.forms.invalidPhone' }],
  },
  {
    key: 'home.state',
    type: 'typeahead',
    label: 'common.profile.state',
    placeholder: 'enrollment.aboutYou2.chooseState',
    data: { options: options('constants.states', 'nevada', 'newJersey', 'newMexico', 'newYork', 'texas') },
    validation: [required],
  },
  { key: 'shipsElsewhere', type: 'checkbox', label: 'enrollment.aboutYou2.differentShipping' },
  {
    key: 'password',
    type: 'password',
    label: 'common.forms.password',
    validation: [{ type: 'min', value: 8, label: 'enrollment.leadCapture.passwordMinLength' }],
  },
  { key: 'source', type: 'hidden', label: null, defaultValue: 'gallery' },
]

/**
 * Two links here depend on exact option values. In conditions, exclusiveWith has to be the value
 * none, not its label; surgeries names hadSurgeries and its value yes in showWhen, so renaming
 * either breaks the link. The blood option is written out because its label ends in bloodDisease
 * and it has a description.
 */
const health: FormsPackageQuestionSchema[] = [
  {
    key: 'conditions',
    type: 'checklist',
    label: 'enrollment.aboutYou3.haveConditions',
    description: 'enrollment.aboutYou3.checkAllThatApply',
    data: {
      options: [
        ...options('enrollment.aboutYou3', 'highBloodPressure', 'gout'),
        {
          value: 'blood',
          label: 'enrollment.aboutYou3.bloodDisease',
          description: 'enrollment.aboutYou3.bloodDiseaseDescription',
        },
        { value: 'none', label: 'common.primitives.none' },
      ],
      exclusiveWith: 'none',
    },
    validation: [required],
  },
  {
    key: 'weight',
    type: 'number',
    label: 'common.profile.weight',
    description: 'common.profile.pounds',
    validation: [required, { type: 'min', value: 50, label: 'common.forms.invalidWeight' }],
  },
  {
    key: 'familiarity',
    type: 'select',
    label: 'enrollment.aboutYou1.roviviFamiliarity',
    data: { options: options('enrollment.aboutYou1', 'notFamiliar', 'somewhatFamiliar', 'veryFamiliar') },
    validation: [required],
  },
  {
    key: 'hadSurgeries',
    type: 'radio',
    label: 'enrollment.roviviProfile2.haveUndergoneSurgeriesTwentyYears',
    data: { options: options('common.primitives', 'yes', 'no') },
    validation: [required],
  },
  {
    key: 'surgeries',
    type: 'objectList',
    label: null,
    showWhen: [{ key: 'hadSurgeries', value: ['yes'] }],
    data: {
      addLabel: 'enrollment.roviviProfile2.addSurgery',
      optionsSchema: [
        {
          key: 'name',
          type: 'text',
          label: 'enrollment.roviviProfile2.surgeryNameDescription',
          validation: [required],
        },
        {
          key: 'year',
          type: 'number',
          label: 'enrollment.roviviProfile2.whatYearSurgery',
          placeholder: 'common.forms.yearFormatString',
          validation: [{ type: 'min', value: 1950, label: 'common.forms.invalidYear' }],
        },
      ],
    },
  },
]

/**
 * None of these has a validation, so they set no condition for sending their page.
 */
const more: FormsPackageQuestionSchema[] = [
  {
    key: 'thanks',
    type: 'display',
    label: 'enrollment.roviviProfile7.noOrUnsureMeterLabel',
    description: 'enrollment.roviviProfile7.noOrUnsureMeterDescription',
    interpolation: { a: 'https://www.meter-benefit.example' },
    data: { icon: 'medical-health-data' },
  },
  {
    key: 'notes',
    type: 'textArea',
    label: 'enrollment.roviviProfile8.additionalInformation',
    description: 'enrollment.roviviProfile8.additionalInformationDetails',
  },
  {
    key: 'once',
    type: 'callout',
    label: 'enrollment.roviviProfile8.pleaseNote',
    description: 'enrollment.roviviProfile8.onlySubmitOnceWarning',
    data: { intent: 'warning', icon: 'alert-diamond' },
  },
]

const questionnaire: FormsPackageFormSchema = {
  heading: 'enrollment.aboutYou1.aboutYouHeader',
  inputStyle: 'showRequireds',
  pages: [
    {
      testID: 'contact',
      heading: 'common.profile.contactInformationSection',
      description: ['enrollment.leadCapture.accountCreationContext'],
      sections: [{ questions: contact }],
    },
    {
      testID: 'health',
      heading: 'enrollment.aboutYou1.roviviHistory',
      sections: [{ questions: health }],
    },
    {
      testID: 'more',
      sections: [{ heading: 'enrollment.aboutYou3.justTwoMoreQuickQuestions', questions: more }],
    },
  ],
}

/**
 * Keeps the heading and input style but gathers the sections into one page: three pages of one
 * section become one page of three. The headings, descriptions and test IDs of the pages are
 * dropped, while a section's own heading stays. The empty default covers a page without sections.
 */
const onOnePage: FormsPackageFormSchema = {
  ...questionnaire,
  pages: [{ sections: questionnaire.pages.flatMap(({ sections = [] }) => sections) }],
}

/**
 * The filter leaves a single question, home.state, the one typeahead in contact, so nothing
 * follows its list of options.
 */
const withListAtEnd: FormsPackageFormSchema = {
  ...questionnaire,
  pages: [
    {
      testID: 'listAtEnd',
      sections: [{ questions: contact.filter(({ type }) => type === 'typeahead') }],
    },
  ],
}

/**
 * Follows the keys of the questions. The choices hold option values such as newMexico, not labels,
 * and the yes for hadSurgeries meets the condition under which surgeries is shown.
 */
const answers = {
  name: 'Guadalupe',
  born: '02/29/1980',
  phone: '415-555-0132',
  home: { state: 'newMexico' },
  shipsElsewhere: true,
  password: 'Lentejas42',
  conditions: ['gout', 'blood'],
  weight: 182,
  familiarity: 'somewhatFamiliar',
  hadSurgeries: 'yes',
  surgeries: [{ name: 'Apendicectomía', year: 2011 }],
  notes: 'Trabajo de noche.',
}

// The texts of the kit, such as "Show password", are the app's.
const TEXTS = {
  en: { ...appTranslations.en, ...translations.en },
  es: { ...appTranslations.es, ...translations.es },
}

/** Formats the texts below it as a web portal does: with the package's own wording. */
const PortalTexts = ({ children }: { children: ReactNode }) => {
  // Reads the language from the provider further out, so it needs one above it. A locale other
  // than exactly es falls back to en, so TEXTS has an entry for the result; es-MX, too, would give
  // English.
  const locale = useIntl().locale === 'es' ? 'es' : 'en'
  // Replaces the outer provider for the form below. Errors such as a missing text go to noop
  // instead of being logged.
  return (
    <IntlProvider locale={locale} messages={TEXTS[locale]} onError={noop}>
      {children}
    </IntlProvider>
  )
}

/** Shows what the form hands on with each page. */
const Portal = ({
  schema,
  initialValues,
  send,
}: Pick<ComponentProps<typeof DynamicForm>, 'schema' | 'initialValues'> & {
  send?: () => Promise<unknown>
}) => {
  // Counts from 0. A submit moves it on unless it was the last page, and a skip is held at the
  // last index: with three pages, skipping from 2 gives min(3, 2), which stays at 2.
  const [page, setPage] = useState(0)
  const [sent, setSent] = useState('')
  return (
    <PortalTexts>
      <View style={{ width: '100%' }}>
        <DynamicForm
          schema={schema}
          initialValues={initialValues}
          page={page}
          onSubmit={async (values, isLastPage) => {
            // Comes first, so that if send rejects, neither the output nor the page changes, and
            // the rejection goes back to the form that called onSubmit. Without send, the values
            // are shown straight away.
            await send?.()
            setSent(JSON.stringify({ isLastPage, ...values }, null, 1))
            if (!isLastPage) setPage(page + 1)
          }}
          onGoBack={() => setPage(page - 1)}
          onSkip={() => setPage(Math.min(page + 1, schema.pages.length - 1))}
        />
        {sent !== '' && <BodyText testID="sent" text={sent} />}
      </View>
    </PortalTexts>
  )
}

/**
 * The controls get a name but no form, so FormProvider has to surround them with one. They stand
 * outside PortalTexts, and their labels are the app's messages or plain text, not keys of the
 * forms tree.
 */
const OtherControls = () => (
  <FormProvider {...useForm()}>
    <FormPasswordInput name="password" label={messages.password} />
    <FormCheckboxButton name="card" label={messages.noInsuranceCard} />
    <FormRadioInputList name="readingType" label={messages.readingType} options={READING_TYPES} />
    <FormImagePickerInput name="picture" label="Your insurance card" />
  </FormProvider>
)

export const formsPackage: Page = {
  title: 'A form of the forms package',
  samples: {
    'DynamicForm: of content': () => (
      <SampleLine>{send => <Portal schema={{ ...questionnaire, type: 'content' }} send={send} />}</SampleLine>
    ),
    'DynamicForm: a questionnaire': () => <Portal schema={questionnaire} />,
    'DynamicForm: a list of options at its end': () => <Portal schema={withListAtEnd} />,
    'Every question, answered': () => <Portal schema={onOnePage} initialValues={answers} />,
    'Controls for the forms of screens': () => <OtherControls />,
  },
}
