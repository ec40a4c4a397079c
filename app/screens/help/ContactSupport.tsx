/*
 * Lets a person write to the support team with a subject, a description and screenshots. The
 * ticket lives in `useSupportTicket`, not in this component: each edit goes there through
 * `changeTicket` and comes back as the values of the fields. A press on the button first passes
 * the checks in `submitIfValid`, which show one problem at a time, and only a ticket without
 * problems reaches `submit`.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { alert } from '@zelto/platform/dialogs'
import { AppText } from '@zelto/theme/AppText'
import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type RefObject, useRef } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { PATextInput } from '../../components/inputs/PATextInput'
import { ScrollingColumn } from '../../components/layout/ScrollingColumn'
import { Attachments } from './Attachments'
import { useSupportTicket } from './useSupportTicket'

/**
 * The limits are inclusive: a subject of 150 characters passes, and one of 151 shows the error.
 * Typing isn't cut off at the limit, so a long text that was pasted can be shortened by hand.
 */
const MAX_SUBJECT_LENGTH = 150
const MAX_DESCRIPTION_LENGTH = 4000

const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: Space[6] },
  // Ten lines, and the field's own padding and border.
  description: {
    height: 10 * FontSize[7] + 2 * (Sizes.TEXT_INPUT_PADDING_Y + 1),
    lineHeight: FontSize[7],
    verticalAlign: 'top',
  },
  // With the button below it, at the end of the page.
  urgency: { marginTop: 'auto' },
})

/** Tells the person what they have to correct. "OK" moves the focus to the field. */
const showProblem = (problem: MessageDescriptor, field?: RefObject<TextInput | null>) =>
  alert(intlFormatMessage(problem), '', [
    { text: intlFormatMessage(messages.ok), onPress: () => field?.current?.focus() },
  ])

/** The error to show below a field while its text is too long. */
const useLengthError = (text: string, maxLength: number) => {
  // The message is fetched even if the text is short enough, because hooks have to run in the same
  // order at each render.
  const error = useMessageText(messages.supportMaxCharacters, { limit: String(maxLength) })
  return text.length > maxLength ? error : undefined
}

/** The form for a message to the support team. */
export const ContactSupport = () => {
  // `isSubmitting` can be true from the first render on, if the form was closed and opened again
  // while a ticket was being sent.
  const { ticket, changeTicket, isSubmitting, submit } = useSupportTicket()
  const { subject, description, attachments } = ticket
  const subjectField = useRef<TextInput>(null)
  const descriptionField = useRef<TextInput>(null)
  // These serve twice: they are shown below the fields, and `submitIfValid` takes them as the
  // result of the length check.
  const subjectError = useLengthError(subject, MAX_SUBJECT_LENGTH)
  const descriptionError = useLengthError(description, MAX_DESCRIPTION_LENGTH)

  const submitIfValid = () => {
    // Keeps a second press from sending the ticket again while the first request is under way. The
    // fields can still be edited during that time.
    if (isSubmitting) return
    // Trimming is only for the check: a subject of three spaces counts as empty, but the ticket
    // itself isn't changed here. Empty fields come before long ones, and the subject before the
    // description. The alert about length names no field, so "OK" moves no focus; the errors below
    // the fields show which text is meant.
    if (!subject.trim()) showProblem(messages.enterSubject, subjectField)
    else if (!description.trim()) showProblem(messages.enterDescription, descriptionField)
    else if (subjectError || descriptionError) showProblem(messages.maxCharactersExceeded)
    else submit()
  }

  // Changes are functions that return only the fields to replace. For pictures, the list has to
  // come from `current` and not from `attachments` of this render: the picker or the confirmation
  // may have been open for a while, and a list from before would undo changes made since then.
  return (
    <ScrollingColumn>
      <View style={styles.form}>
        <PATextInput
          withRef={subjectField}
          testID="subject-input"
          labelMessage={messages.supportSubject}
          returnKeyType="next"
          onSubmitEditing={() => descriptionField.current?.focus()}
          autoCapitalize="sentences"
          value={subject}
          onChangeText={text => changeTicket(() => ({ subject: text }))}
          error={subjectError}
        />
        <PATextInput
          withRef={descriptionField}
          testID="description-input"
          labelMessage={messages.supportDescription}
          multiline
          autoCapitalize="sentences"
          value={description}
          onChangeText={text => changeTicket(() => ({ description: text }))}
          error={descriptionError}
          style={styles.description}
        />
        <Attachments
          pictures={attachments}
          onAdd={added => changeTicket(current => ({ attachments: [...current.attachments, added] }))}
          onDelete={deleted =>
            changeTicket(current => ({
              attachments: current.attachments.filter(picture => picture !== deleted),
            }))
          }
        />
        <AppText size={4} message={messages.chatUrgency} style={styles.urgency} />
        <AppButton labelMessage={messages.submit} isLoading={isSubmitting} onPress={submitIfValid} />
      </View>
    </ScrollingColumn>
  )
}
