import { useMessageText } from '@zelto/components/text/useMessageText'
import { isKeyboardFocusShown } from '@zelto/platform/keyboardFocus'
import { type ScreenProps } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { toggleChoice } from '@zelto/ui-kit/behaviour/choices'
import { intlFormatMessage } from '@zelto/utils/messages'
import { createRef, useRef, useState } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { submitSymptoms } from '../../../actions/readings/submitReadings'
import { CheckboxGroup, RadioGroup } from '../../../components/inputs/optionGroups'
import { PATextInput } from '../../../components/inputs/PATextInput'
import BiomarkerModalForm from '../../../components/layout/BiomarkerModalForm'
import { scrollToRef } from '../../../components/layout/scrollToRef'
import ModalHeader from '../../../components/text/ModalHeader'
import { READING_LIMITS } from '../../../readings/limits'
import { alertError } from '../../../store/creators/alerts'
import { useDispatch } from '../../../store/hooks'
import { type AddBiomarkerModalProps, useReadingForm } from '../form/useReadingForm'
import { FOLLOW_UPS, followUpOf, SCALES, SYMPTOMS, YES_OR_NO } from './questions'

const styles = StyleSheet.create({
  followUp: { gap: Space[5] },
  details: { height: 100, verticalAlign: 'top' },
})

interface DetailsProps {
  value: string
  onChangeText: (text: string) => void
  onFocus: () => void
}

/** The free text for the coach. */
const DetailsInput = (props: DetailsProps) => {
  const tooLong = useMessageText(messages.otherSymptomsMaxLengthError, READING_LIMITS)
  return (
    <PATextInput
      {...props}
      multiline
      appearance="light"
      autoCapitalize="sentences"
      labelMessage={messages.additionalDetailsPrompt}
      additionalDetailsMessage={messages.additionalDetailsExcludeInfo}
      error={props.value.length > READING_LIMITS.MAX_OTHER_SYMPTOMS_LENGTH ? tooLong : undefined}
      style={styles.details}
    />
  )
}

interface Entries {
  scales: Partial<Record<(typeof SCALES)[number]['name'], string>>
  symptoms: string[]
  /** To the question about the symptoms. */
  answer?: boolean
  details: string
}

/** The form for how the day goes: four scales, symptoms, and a question about them. */
const AddDailyLog = (props: ScreenProps & AddBiomarkerModalProps) => {
  const { entries, change, onPressCancel, submit } = useReadingForm('symptom', props, (): Entries => ({
    scales: {},
    symptoms: [],
    details: '',
  }))
  const { scales, symptoms, answer, details } = entries
  const dispatch = useDispatch()
  const scrollView = useRef<ScrollView>(null)
  const question = useRef<View>(null)
  const detailsField = useRef<View>(null)
  // Of the scales, and of the symptoms after them.
  const [groups] = useState(() => [...SCALES, SYMPTOMS].map(() => createRef<View>()))
  const followUp = followUpOf(symptoms)

  const toggleSymptom = (symptom: string) => {
    const chosen = toggleChoice(symptoms, symptom)
    change({ symptoms: chosen, answer: followUpOf(chosen) === followUp ? answer : undefined })
  }

  const submitForm = async () => {
    if (followUp && answer === undefined) {
      const text = intlFormatMessage(FOLLOW_UPS[followUp].question)
      dispatch(alertError(intlFormatMessage(messages.selectAnswerPrompt, { question: text })))
      scrollToRef(question, scrollView)
      return false
    }
    const { mood, cravings, hunger, energy, ...unsent } = scales
    // A new scale has to be sent, too.
    unsent satisfies Record<string, never>
    const wouldLike = (offer: typeof followUp) => followUp === offer && answer === true
    return submit(
      submitSymptoms({
        symptoms,
        mood,
        cravings,
        hunger,
        energy,
        // Also sent when its field is hidden again.
        otherSymptoms: details || undefined,
        wouldLikeTroubleshooting: wouldLike('troubleshooting'),
        wouldLikeCoachFollowup: wouldLike('coach'),
        date: new Date(),
      }),
      followUp && { symptoms, [FOLLOW_UPS[followUp].eventProperty]: answer },
    )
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
          ref={groups[index]}
          boxedOptions
          message={message}
          options={options}
          optionSelected={scales[name]}
          onSelect={value => {
            change({ scales: { ...scales, [name]: value } })
            // Somebody who uses the keyboard would lose sight of the focus.
            if (!isKeyboardFocusShown()) scrollToRef(groups[index + 1]!, scrollView)
          }}
        />
      ))}
      <CheckboxGroup
        ref={groups.at(-1)}
        boxedOptions
        message={messages.symptoms}
        options={SYMPTOMS}
        optionsSelected={symptoms}
        onSelect={toggleSymptom}
      />
      {followUp && (
        <View ref={question} style={styles.followUp}>
          <RadioGroup
            isAnnounced
            message={FOLLOW_UPS[followUp].question}
            options={YES_OR_NO}
            optionSelected={answer}
            onSelect={choice => change({ answer: choice })}
          />
          {answer && followUp === 'troubleshooting' && (
            <AppText message={messages.symptomsTroubleshootingPrompt} />
          )}
          {answer && followUp === 'coach' && (
            <View ref={detailsField}>
              <DetailsInput
                value={details}
                onChangeText={text => change({ details: text })}
                onFocus={() => scrollToRef(detailsField, scrollView)}
              />
            </View>
          )}
        </View>
      )}
    </BiomarkerModalForm>
  )
}
AddDailyLog.options = { topBar: { visible: false } }

export default AddDailyLog
