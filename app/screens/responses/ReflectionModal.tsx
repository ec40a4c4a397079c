import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { messages } from '@zelto/translations/messages'
import { type BiomarkerFeedbackItem, type ReflectionRequest } from '@zelto/wire/readings'
import { useState } from 'react'
import { type TextProps } from 'react-native'
import { submitReflection } from '../../actions/readings/submitReflection'
import AppButton from '../../components/buttons/AppButton'
import { navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import { useModalScreen } from '../../navigation/screenTracking'
import { useDispatch } from '../../store/hooks'
import { ProgrammeText } from './ProgrammeText'
import { ResponsePage } from './ResponsePage'

/** The reflections that the app can send answers to. */
const THEMES = ['reflection_hypoglycemia', 'reflection_low_blood_pressure', 'reflection_high_blood_pressure']

/** Large, for somebody who may not feel well. */
const Question = (props: TextProps) => <AppText type="h2" {...props} />

/** Sends one answer at a time. After a success it stays busy, since the question is about to close. */
const useAnswer = (close: () => void) => {
  const dispatch = useDispatch()
  const [sentLabel, setSentLabel] = useState<string>()
  const [hasFailed, setFailed] = useState(false)
  const send = async (label: string, request: ReflectionRequest) => {
    if (sentLabel !== undefined) return
    setSentLabel(label)
    const { dismissModal, nextLocation } = await dispatch(submitReflection(request))
    if (!dismissModal) {
      setSentLabel(undefined)
      setFailed(true)
      return
    }
    close()
    if (nextLocation) navigateToBiomarkerResponseModal(nextLocation)
  }
  return { sentLabel, hasFailed, send }
}

interface Props extends ScreenProps {
  /** Absent when a link has opened the modal. */
  reflectionTemplate?: BiomarkerFeedbackItem & { type: 'reflection' }
}

/** Asks the patient about a reading that is out of range. */
const ReflectionModal = ({ componentId, reflectionTemplate }: Props) => {
  useModalScreen(componentId)
  // Not by its id: while an answer is sent, the question about another reading may open, which has the same one.
  const close = useCloseScreen()
  const { sentLabel, hasFailed, send } = useAnswer(close)
  const { key: theme = '', content, biomarker, biomarker_context } = reflectionTemplate ?? {}
  const { question = '', answer_options = [] } = content?.[0] ?? {}
  const answer = (label: string) =>
    send(label, {
      title: ' ',
      theme,
      biomarker,
      biomarker_context,
      answers: { [question]: label.toLowerCase() },
    })
  const options = THEMES.includes(theme) ? answer_options : []
  const buttons = options.map(({ label }) => (
    <AppButton
      key={label}
      type="secondary"
      label={label}
      isLoading={label === sentLabel}
      onPress={() => void answer(label)}
    />
  ))
  if (hasFailed || !buttons.length)
    buttons.push(
      <AppButton
        key="done"
        // Less conspicuous than the answers, since only those lead to guidance.
        type={hasFailed ? 'plainText' : 'primary'}
        labelMessage={messages.done}
        onPress={close}
      />,
    )
  return (
    <ResponsePage isCentred announcement={question} footer={buttons}>
      <ProgrammeText text={question} Text={Question} />
    </ResponsePage>
  )
}
ReflectionModal.options = { topBar: { visible: false } }

export default ReflectionModal
