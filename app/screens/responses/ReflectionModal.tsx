import { type BiomarkerReading } from '@zelto/experiences/biomarkers/BiomarkerHeader'
import { LowGlucoseWithSymptoms } from '@zelto/experiences/safetyFeedback/pages'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Sizes } from '@zelto/theme/sizes'
import { messages } from '@zelto/translations/messages'
import { type BiomarkerFeedbackItem } from '@zelto/wire/readings'
import { useState } from 'react'
import { type TextProps, useWindowDimensions } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { useModalScreen } from '../../navigation/screenTracking'
import { useBlockedBack } from '../../navigation/useBlockedBack'
import {
  REFLECTION_THEME as LOW_GLUCOSE_THEME,
  REFLECTION_THEMES as ANSWERABLE_THEMES,
} from '../../readings/reflectionThemes'
import { EmergencyNumber } from './EmergencyNumber'
import { GuidancePage } from './GuidancePage'
import { ProgrammeText } from './ProgrammeText'
import { ResponsePage } from './ResponsePage'
import { useSendAnswer } from './useSendAnswer'

/**
 * A phone's window is higher, nearly always even below the bars of a browser, or wider if the phone lies on its side. One that is neither
 * is beside another app.
 */
const SMALLEST_PHONE_WINDOW = { height: 510, widthOnItsSide: 568 }

/**
 * The question is large, because the patient may not feel well. So it hardly grows any more with the phone's font size. Beside another
 * app it is smaller, or its last symptoms would be out of view.
 */
const Question = (props: TextProps) => {
  const { width, height } = useWindowDimensions()
  const phoneSize = Sizes.isWindowSm() ? 8 : 9
  const isBesideApp = height < SMALLEST_PHONE_WINDOW.height && width < SMALLEST_PHONE_WINDOW.widthOnItsSide
  const size = isBesideApp ? 6 : phoneSize
  return <AppText type="h1" size={size} maxFontSizeMultiplier={1.1} {...props} />
}

/**
 * What the modal shows. If the programme replies to the answer in time, the modal closes in the first step.
 *
 * 1. `question`: the question, which the patient has to answer. If it has no answers to choose, the patient can close it.
 * 2. For low glucose `guidance`: the app's own guidance. The modal closes after it, and the answer goes on being sent.
 *    Otherwise `questionAgain`: the question, which the patient may also leave by "Done".
 */
type Step = 'question' | 'guidance' | 'questionAgain'

interface Props extends ScreenProps {
  /** The question from the back end. Undefined if a link has opened the modal. */
  reflectionTemplate?: BiomarkerFeedbackItem & { type: 'reflection' }
  /** The glucose, the high ketones or the blood pressure that the question is about. */
  glucose?: BiomarkerReading
}

/** Asks the patient about a reading that is out of range, usually whether they have symptoms. */
const ReflectionModal = ({ componentId, reflectionTemplate, glucose }: Props) => {
  useModalScreen(componentId)
  // Closes exactly this modal. While the answer is being sent, the question about another reading may open, which has the same id.
  const close = useCloseScreen()
  const [step, setStep] = useState<Step>('question')
  const { key: theme = '', content, biomarker, biomarker_context } = reflectionTemplate ?? {}
  const { question = '', answer_options = [] } = content?.[0] ?? {}
  const isAboutLowGlucose = theme === LOW_GLUCOSE_THEME
  const { pendingAnswer, send } = useSendAnswer({
    question: { reflectionTemplate, glucose },
    closeQuestion: close,
    onNoReply: () => setStep(isAboutLowGlucose ? 'guidance' : 'questionAgain'),
  })
  const answer = (label: string) =>
    send(label, {
      // The back end expects one blank here, and below the label in lower case, whatever its language.
      title: ' ',
      theme,
      biomarker,
      biomarker_context,
      answers: { [question]: label.toLowerCase() },
    })
  const options = ANSWERABLE_THEMES.includes(theme) ? answer_options : []
  const buttons = options.map(({ label }) => (
    <AppButton
      key={label}
      type="secondary"
      label={label}
      isLoading={label === pendingAnswer}
      onPress={() => void answer(label)}
    />
  ))
  const mustAnswer = step === 'question' && options.length > 0
  const canClose = step !== 'guidance' && !mustAnswer
  useBlockedBack(!canClose)
  if (step === 'guidance')
    return (
      <GuidancePage>
        {/* Without a reply, the app assumes that the patient has symptoms. */}
        <LowGlucoseWithSymptoms readings={glucose && [glucose]} nextScreen={close} />
      </GuidancePage>
    )
  if (canClose)
    buttons.push(
      <AppButton
        key="done"
        // Beside the answers, this button is less conspicuous, because only they lead to guidance.
        type={step === 'questionAgain' ? 'plainText' : 'primary'}
        labelMessage={messages.done}
        onPress={close}
      />,
    )
  return (
    <ResponsePage contentAt="bottom" glucose={glucose} announcement={question} footer={buttons}>
      <ProgrammeText text={question} Text={Question} />
      {step === 'questionAgain' && <EmergencyNumber />}
    </ResponsePage>
  )
}
ReflectionModal.options = { topBar: { visible: false } }

export default ReflectionModal
