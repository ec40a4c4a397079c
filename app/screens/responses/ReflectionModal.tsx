import { useMessageText } from '@zelto/components/text/useMessageText'
import { LowGlucoseWithSymptoms } from '@zelto/experiences/safetyFeedback/pages'
import { useAnnounced } from '@zelto/platform/announcements'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { wait } from '@zelto/utils/wait'
import { type BiomarkerFeedbackItem, type ReflectionRequest } from '@zelto/wire/readings'
import { useState } from 'react'
import { type TextProps } from 'react-native'
import { GUIDANCE_TIMEOUT_MS } from '../../actions/readings/guideGlucose'
import { submitReflection } from '../../actions/readings/submitReflection'
import AppButton from '../../components/buttons/AppButton'
import { navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import { REFLECTION_MODAL_ID } from '../../navigation/screenIds'
import { useModalScreen } from '../../navigation/screenTracking'
import { useBlockedBack } from '../../navigation/useBlockedBack'
import { REFLECTION_THEME, REFLECTION_THEMES } from '../../readings/reflectionThemes'
import { useDispatch } from '../../store/hooks'
import { GlucoseGuidance } from './GlucoseGuidance'
import { ProgrammeText } from './ProgrammeText'
import { ResponsePage } from './ResponsePage'
import { useReopenAfterLogin } from './useReopenAfterLogin'

/** Large, for somebody who may not feel well. */
const Question = (props: TextProps) => <AppText type="h2" {...props} />

/** Only the programme's reply to an answer says what to do about symptoms. This stands in for one that doesn't come. */
const EmergencyNumber = () => {
  const text = useMessageText(messages.chatUrgency)
  return (
    <AppText {...useAnnounced(text)} style={{ paddingTop: Space[5] }}>
      {text}
    </AppText>
  )
}

/**
 * Sends one answer at a time. After a success it stays busy, since the question is about to close. `onSilence` is called if
 * the programme says nothing to an answer, or not soon enough.
 */
const useAnswer = (close: () => void, onSilence: () => void) => {
  const dispatch = useDispatch()
  const [sentLabel, setSentLabel] = useState<string>()
  const send = async (label: string, request: ReflectionRequest) => {
    if (sentLabel !== undefined) return
    setSentLabel(label)
    const sending = dispatch(submitReflection(request))
    const early = await Promise.race([sending, wait(GUIDANCE_TIMEOUT_MS)])
    if (!early?.dismissModal) onSilence()
    const { dismissModal, nextLocation } = await sending
    if (!dismissModal) {
      setSentLabel(undefined)
      return
    }
    close()
    if (nextLocation) navigateToBiomarkerResponseModal(nextLocation)
  }
  return { sentLabel, send }
}

interface Props extends ScreenProps {
  /** Absent when a link has opened the modal. */
  reflectionTemplate?: BiomarkerFeedbackItem & { type: 'reflection' }
}

/** Asks the patient about a reading that is out of range. */
const ReflectionModal = ({ componentId, reflectionTemplate }: Props) => {
  useModalScreen(componentId)
  useReopenAfterLogin({ location: REFLECTION_MODAL_ID, passProps: { reflectionTemplate } })
  // Not by its id: while an answer is sent, the question about another reading may open, which has the same one.
  const close = useCloseScreen()
  const [wasSilent, setWasSilent] = useState(false)
  const [isGuiding, setGuiding] = useState(false)
  const { key: theme = '', content, biomarker, biomarker_context } = reflectionTemplate ?? {}
  const { question = '', answer_options = [] } = content?.[0] ?? {}
  const { sentLabel, send } = useAnswer(close, () => {
    setWasSilent(true)
    setGuiding(theme === REFLECTION_THEME)
  })
  const answer = (label: string) =>
    send(label, {
      title: ' ',
      theme,
      biomarker,
      biomarker_context,
      answers: { [question]: label.toLowerCase() },
    })
  const options = REFLECTION_THEMES.includes(theme) ? answer_options : []
  const buttons = options.map(({ label }) => (
    <AppButton
      key={label}
      type="secondary"
      label={label}
      isLoading={label === sentLabel}
      onPress={() => void answer(label)}
    />
  ))
  const mayClose = wasSilent || !buttons.length
  useBlockedBack(isGuiding || !mayClose)
  if (mayClose)
    buttons.push(
      <AppButton
        key="done"
        // Less conspicuous than the answers, since only those lead to guidance.
        type={wasSilent ? 'plainText' : 'primary'}
        labelMessage={messages.done}
        onPress={close}
      />,
    )
  if (isGuiding)
    return (
      <GlucoseGuidance>
        {/* The programme asks only those for whom it depends on symptoms what is to be done. */}
        <LowGlucoseWithSymptoms nextScreen={() => setGuiding(false)} />
      </GlucoseGuidance>
    )
  return (
    <ResponsePage isCentred announcement={question} footer={buttons}>
      <ProgrammeText text={question} Text={Question} />
      {/* For low glucose the app has guidance of its own. */}
      {wasSilent && theme !== REFLECTION_THEME && <EmergencyNumber />}
    </ResponsePage>
  )
}
ReflectionModal.options = { topBar: { visible: false } }

export default ReflectionModal
