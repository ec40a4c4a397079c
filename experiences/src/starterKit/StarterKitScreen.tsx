import { platformName } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'
import { IMAGE_HOST } from '@zelto/utils/imageHost'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import { type FhirQuestionnaire } from '@zelto/wire/questionnaire'
import { useMemo } from 'react'
import { Image, StyleSheet } from 'react-native'
import { FormHint } from '../supplies/FormPart'
import { OrderForm, type OrderFormProps } from '../supplies/OrderForm'
import { type FhirForm } from './FhirForm'
import { generateQuestionnaireResponse, type QuestionnaireResponse } from './generateQuestionnaireResponse'
import { initialAnswersToValues } from './initialAnswersToValues'
import { StarterKitAddressSection } from './StarterKitAddressSection'
import { StarterKitOrdered, type StarterKitOrderedProps } from './StarterKitOrdered'
import { validateStarterKit } from './validateStarterKit'
import { YesNoQuestion } from './YesNoQuestion'

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    aspectRatio: 1280 / 496,
    maxHeight: platformName === 'web' ? 235 : 150,
    alignSelf: 'center',
  },
})

/** The questions for patients on the reversal plan. Each is shown only if the initial answer `enabledBy` is true. */
const QUESTIONS = [
  {
    name: 'hasBloodPressureCuff',
    // "BMOC" is the back end's name for some patients who take a medication of concern.
    enabledBy: 'isBMOC',
    title: messages['starterKitForm.text.bloodCuffTitle'],
    hint: messages['starterKitForm.text.bloodCuffInfo'],
  },
  {
    name: 'hasXLScale',
    enabledBy: 'enableXLScale',
    title: messages['starterKitForm.text.scaleTitle'],
    hint: messages['starterKitForm.text.scaleInfo'],
  },
]

interface Props extends OrderFormProps<QuestionnaireResponse>, StarterKitOrderedProps {
  questionnaire: FhirForm
  /** What the back end already knows, such as the address, and which questions are enabled. */
  initialAnswers: NonNullable<FhirQuestionnaire['initialAnswers']>
  zeltoId: string
  planDefinitionName: PlanDefinitionName | null | undefined
  /** The address of the server that has the picture of the kit. */
  imageHost?: string
}

/** The form with which new patients order their starter kit. */
export const StarterKitScreen = ({
  questionnaire,
  initialAnswers,
  zeltoId,
  planDefinitionName,
  imageHost = IMAGE_HOST,
  onSubmit,
  onSuccessClose,
  openLearnButtonLink,
  ...orderProps
}: Props) => {
  const storedValues = useMemo(
    () => initialAnswersToValues(initialAnswers, questionnaire),
    [initialAnswers, questionnaire],
  )
  const isReversal = planDefinitionName === 'reversal'
  const shownQuestions = isReversal
    ? QUESTIONS.filter(({ enabledBy }) => String(storedValues[enabledBy]) === 'true')
    : []
  return (
    <OrderForm
      {...orderProps}
      theirs={storedValues}
      validate={validateStarterKit(shownQuestions.map(({ name }) => name))}
      send={values => onSubmit(generateQuestionnaireResponse(questionnaire, values, { zeltoId }))}
      submitLabel={messages['starterKitForm.label.submitButton']}
      errorTitle={messages['starterKitForm.errorText.submitErrorTitle']}
      success={<StarterKitOrdered {...{ onSuccessClose, openLearnButtonLink }} />}
    >
      <Image
        alt=""
        aria-hidden
        resizeMode="contain"
        source={{ uri: `${imageHost}/lineup${isReversal ? '' : 'glucose'}1280.png` }}
        style={styles.picture}
      />
      <FormHint message={messages['starterKitForm.text.formTitleHelper']} />
      {shownQuestions.map(({ name, title, hint }) => (
        <YesNoQuestion key={name} {...{ name, title, hint }} />
      ))}
      <StarterKitAddressSection />
    </OrderForm>
  )
}
