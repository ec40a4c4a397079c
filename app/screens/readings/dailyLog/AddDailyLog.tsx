import { isKeyboardFocusShown } from '@zelto/platform/keyboardFocus'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { toggleChoice } from '@zelto/ui-kit/behaviour/choices'
import { intlFormatMessage } from '@zelto/utils/messages'
import { createRef, useRef, useState } from 'react'
import { type ScrollView, type View } from 'react-native'
import { submitSymptoms } from '../../../actions/readings/submitReadings'
import { CheckboxGroup, RadioGroup } from '../../../components/inputs/optionGroups'
import BiomarkerModalForm from '../../../components/layout/BiomarkerModalForm'
import { scrollToRef } from '../../../components/layout/scrollToRef'
import ModalHeader from '../../../components/text/ModalHeader'
import { alertError } from '../../../store/creators/alerts'
import { useDispatch } from '../../../store/hooks'
import { type AddBiomarkerModalProps, useReadingForm } from '../form/useReadingForm'
import { FollowUpQuestion } from './FollowUpQuestion'
import { FOLLOW_UPS, type FollowUp, followUpFor, type ScaleName, SCALES, SYMPTOMS } from './questions'

interface Entries {
  /** The answers from "1" to "4", without those that the patient has left out. */
  scales: Partial<Record<ScaleName, string>>
  symptoms: string[]
  /** The answer to the question about the symptoms. */
  followUpAnswer?: boolean
  /** What the patient has written for the coach. */
  details: string
}

/**
 * The daily log, a form about how the patient feels: four scales such as the mood, a list of symptoms, and a question that
 * depends on the selected symptoms.
 */
const AddDailyLog = (props: ScreenProps & AddBiomarkerModalProps) => {
  const { entries, change, onPressCancel, submit } = useReadingForm({
    kind: 'symptom',
    props,
    getInitialEntries: (): Entries => ({ scales: {}, symptoms: [], details: '' }),
  })
  const { scales, symptoms, followUpAnswer, details } = entries
  const followUp = followUpFor(symptoms)

  const dispatch = useDispatch()
  const scrollView = useRef<ScrollView>(null)
  const followUpQuestion = useRef<View>(null)
  // One for each scale, and a last one for the symptoms below them.
  const [groupRefs] = useState(() => [...SCALES, SYMPTOMS].map(() => createRef<View>()))

  const selectScale = (index: number, value: string) => {
    change({ scales: { ...scales, [SCALES[index]!.name]: value } })
    // Scrolls to the next group. Not for somebody who uses the keyboard, because the group that has the focus would leave the
    // screen.
    if (!isKeyboardFocusShown()) scrollToRef(groupRefs[index + 1]!, scrollView)
  }
  const toggleSymptom = (symptom: string) => {
    const selected = toggleChoice(symptoms, symptom)
    const isSameQuestion = followUpFor(selected) === followUp
    change({ symptoms: selected, followUpAnswer: isSameQuestion ? followUpAnswer : undefined })
  }

  const submitForm = async () => {
    if (followUp && followUpAnswer === undefined) {
      const question = intlFormatMessage(FOLLOW_UPS[followUp].question)
      dispatch(alertError(intlFormatMessage(messages.selectAnswerPrompt, { question })))
      scrollToRef(followUpQuestion, scrollView)
      return false
    }

    const { mood, cravings, hunger, energy, ...unsentScales } = scales
    // Fails to compile if `SCALES` gets another scale, until that is sent, too.
    unsentScales satisfies Record<string, never>
    const hasAccepted = (offer: FollowUp) => followUp === offer && followUpAnswer === true
    const log = submitSymptoms({
      symptoms,
      mood,
      cravings,
      hunger,
      energy,
      // What the patient has written describes their symptoms, so it is a part of the log even after they have changed the
      // answer to "No", which hides the text.
      otherSymptoms: details || undefined,
      wouldLikeTroubleshooting: hasAccepted('troubleshooting'),
      wouldLikeCoachFollowup: hasAccepted('coach'),
      date: new Date(),
    })
    return submit(log, followUp && { symptoms, [FOLLOW_UPS[followUp].eventProperty]: followUpAnswer })
  }

  return (
    <BiomarkerModalForm
      onSubmit={submitForm}
      onCancel={onPressCancel}
      primaryCtaMessage={messages.confirm}
      scrollViewRef={scrollView}
    >
      <ModalHeader headerMessage={messages.dailyLog} subheaderMessage={messages.symptomsPrompt} />
      {SCALES.map(({ name, message, options }, index) => (
        <RadioGroup
          key={name}
          ref={groupRefs[index]}
          boxedOptions
          message={message}
          options={options}
          optionSelected={scales[name]}
          onSelect={value => selectScale(index, value)}
        />
      ))}
      <CheckboxGroup
        ref={groupRefs.at(-1)}
        boxedOptions
        message={messages.symptoms}
        options={SYMPTOMS}
        optionsSelected={symptoms}
        onSelect={toggleSymptom}
      />
      {followUp && (
        <FollowUpQuestion
          ref={followUpQuestion}
          followUp={followUp}
          answer={followUpAnswer}
          onAnswer={answer => change({ followUpAnswer: answer })}
          details={details}
          onChangeDetails={text => change({ details: text })}
          scrollView={scrollView}
        />
      )}
    </BiomarkerModalForm>
  )
}
AddDailyLog.options = { topBar: { visible: false } }

export default AddDailyLog
