import { useMessageText } from '@zelto/components/text/useMessageText'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { useCloseScreen } from '@zelto/platform/navigation'
import { Sizes } from '@zelto/theme/sizes'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { tID } from '@zelto/utils/testId'
import { useRef } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { RadioGroup } from '../../components/inputs/optionGroups'
import { PATextInput } from '../../components/inputs/PATextInput'
import BiomarkerModalForm from '../../components/layout/BiomarkerModalForm'
import { scrollToRef } from '../../components/layout/scrollToRef'
import ModalHeader from '../../components/text/ModalHeader'
import { useEntries } from '../../storage/useEntries'
import { alertError } from '../../store/creators/alerts'
import { useDispatch } from '../../store/hooks'
import { OTHER, REASONS } from './reasons'

const MAX_LENGTH = { maxLength: 200 }
const isTooLong = (text: string) => text.length > MAX_LENGTH.maxLength

const styles = StyleSheet.create({
  text: { height: Sizes.TEXTAREA_INPUT_HEIGHT, verticalAlign: 'top' },
})

/** Returns what is missing or wrong, or undefined if the answer can be sent. The text only matters for the reason "Other". */
const findError = (reason: string, text: string) => {
  const { selectAnswerPrompt, provideResponsePrompt, insightFeedbackOtherMaxLengthError } = messages
  if (!reason) {
    const question = intlFormatMessage(messages.downvoteFeedbackModalHeader)
    return intlFormatMessage(selectAnswerPrompt, { question })
  }
  if (reason !== OTHER) return undefined
  if (isTooLong(text)) return intlFormatMessage(insightFeedbackOtherMaxLengthError, MAX_LENGTH)
  const question = intlFormatMessage(messages.insightFeedbackOther)
  return text ? undefined : intlFormatMessage(provideResponsePrompt, { question })
}

interface Props {
  /** The id of what the patient has marked as not helpful. */
  subject: string
  /** Called with the English text of the reason, and with the text that was typed under "Other". Returns whether that was sent. */
  onSubmit: (value: 'dislike', reason: string, comments: string) => boolean | Promise<boolean>
  onCancel: () => void
}

/** The form in a modal that asks why something wasn't helpful. It stays open until the answer was sent. */
export const DownvoteFeedbackForm = ({ subject, onSubmit, onCancel }: Props) => {
  const dispatch = useDispatch()
  const close = useCloseScreen()
  const { entries, change, deleteDraft } = useEntries(`feedback ${subject}`, () => ({ reason: '', text: '' }))
  const { reason, text } = entries
  const scrollView = useRef<ScrollView>(null)
  const textField = useRef<View>(null)
  const header = useMessageText(messages.downvoteFeedbackModalHeader)
  const placeholder = useMessageText(messages.downvoteFeedbackOtherInputPlaceholder)
  const tooLong = useMessageText(messages.insightFeedbackOtherMaxLengthError, MAX_LENGTH)

  const submit = async () => {
    const error = findError(reason, text)
    // Somebody may type under "Other" and then select another reason. Their text is sent all the same, because it may explain that reason.
    // It may then also be longer than the limit: the form can't ask them to shorten a text that it no longer shows.
    const isSent = !error && (await onSubmit('dislike', reason, text))
    if (isSent) {
      deleteDraft()
      close()
    } else dispatch(alertError(error ?? intlFormatMessage(messages.apiError)))
    return isSent
  }
  const cancel = () => {
    onCancel()
    hideKeyboard()
    close()
  }
  return (
    <BiomarkerModalForm onSubmit={submit} onCancel={cancel} scrollViewRef={scrollView}>
      <ModalHeader
        headerMessage={messages.downvoteFeedbackModalHeader}
        subheaderMessage={messages.downvoteFeedbackModalSubHeader}
      />
      <View role="group" aria-label={header} testID={tID('InsightFeedbackForm-View-Options')}>
        <RadioGroup
          boxedOptions
          options={REASONS}
          optionSelected={reason}
          onSelect={choice => change({ reason: choice })}
        />
      </View>
      {reason === OTHER && (
        <View ref={textField}>
          <PATextInput
            multiline
            appearance="light"
            autoCapitalize="sentences"
            labelMessage={messages.insightFeedbackOtherTextInput}
            placeholder={placeholder}
            value={text}
            onChangeText={typed => change({ text: typed })}
            onFocus={() => scrollToRef(textField, scrollView)}
            error={isTooLong(text) ? tooLong : undefined}
            testID={tID('InsightFeedbackForm-TextInput-OtherSelected')}
            style={styles.text}
          />
        </View>
      )}
    </BiomarkerModalForm>
  )
}
