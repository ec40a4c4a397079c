import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { type Ref, type RefObject, useRef } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { RadioGroup } from '../../../components/inputs/optionGroups'
import { PATextInput } from '../../../components/inputs/PATextInput'
import { scrollToRef } from '../../../components/layout/scrollToRef'
import { READING_LIMITS } from '../../../readings/limits'
import { FOLLOW_UPS, type FollowUp, YES_OR_NO } from './questions'

const styles = StyleSheet.create({
  block: { gap: Space[5] },
  details: { height: 100, verticalAlign: 'top' },
})

interface Props {
  followUp: FollowUp
  /** Undefined until the patient has answered. */
  answer: boolean | undefined
  onAnswer: (answer: boolean) => void
  /** What the patient has written for the coach. */
  details: string
  onChangeDetails: (text: string) => void
  /** The form's scroll view, which brings the text field into view when the patient begins to write. */
  scrollView: RefObject<ScrollView | null>
  ref: Ref<View>
}

/**
 * The question that the daily log asks about the selected symptoms, with "Yes" and "No". After a "Yes" it says what comes
 * next, or has a field for details. Above it stands the emergency number, because nobody reads the answer at once.
 */
export const FollowUpQuestion = ({
  followUp,
  answer,
  onAnswer,
  details,
  onChangeDetails,
  scrollView,
  ref,
}: Props) => {
  const detailsField = useRef<View>(null)
  const tooLong = useMessageText(messages.otherSymptomsMaxLengthError, READING_LIMITS)
  return (
    <View ref={ref} style={styles.block}>
      <AppText size={4} message={messages.chatUrgency} />
      <RadioGroup
        isAnnounced
        message={FOLLOW_UPS[followUp].question}
        options={YES_OR_NO}
        optionSelected={answer}
        onSelect={onAnswer}
      />
      {answer && followUp === 'troubleshooting' && (
        <AppText message={messages.symptomsTroubleshootingPrompt} />
      )}
      {answer && followUp === 'coach' && (
        <View ref={detailsField}>
          <PATextInput
            multiline
            appearance="light"
            autoCapitalize="sentences"
            labelMessage={messages.additionalDetailsPrompt}
            additionalDetailsMessage={messages.additionalDetailsExcludeInfo}
            error={details.length > READING_LIMITS.MAX_OTHER_SYMPTOMS_LENGTH ? tooLong : undefined}
            value={details}
            onChangeText={onChangeDetails}
            onFocus={() => scrollToRef(detailsField, scrollView)}
            style={styles.details}
          />
        </View>
      )}
    </View>
  )
}
