import { useMessageText } from '@zelto/components/text/useMessageText'
import { alert } from '@zelto/platform/dialogs'
import { scrollBehavior } from '@zelto/platform/keyboard'
import { ContentContainer } from '@zelto/theme/ContentContainer'
import { FontSize } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import { ScrollView, StyleSheet, type TextInput } from 'react-native'
import { submitTicket, type Ticket, TICKET_DRAFT, ticketUnderWay } from '../../actions/submitTicket'
import AppButton from '../../components/buttons/AppButton'
import { PATextInput } from '../../components/inputs/PATextInput'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { useDraft } from '../../storage/useDraft'
import { useDispatch } from '../../store/hooks'
import { Attachments } from './Attachments'

const LONGEST = { subject: 150, description: 4000 }

const EMPTY: Ticket = { subject: '', description: '', attachments: [] }

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { alignItems: 'center', paddingVertical: Space[6] },
  form: { gap: Space[6] },
  description: { height: 10 * FontSize[7] + 14, lineHeight: FontSize[7], verticalAlign: 'top' },
})

const ask = (title: MessageDescriptor, field?: RefObject<TextInput | null>) =>
  alert(intlFormatMessage(title), '', [
    { text: intlFormatMessage(messages.ok), onPress: () => field?.current?.focus() },
  ])

/** The form that writes to support. */
export const ContactSupport = () => {
  const dispatch = useDispatch()
  const { draft, saveDraft } = useDraft<Ticket>(TICKET_DRAFT)
  const [ticket, setTicket] = useState(draft ?? EMPTY)
  useEffect(() => saveDraft(ticket), [saveDraft, ticket])
  // The form was closed before it had an answer.
  const [earlier] = useState(() => ticketUnderWay(ticket))
  const [isSubmitting, setSubmitting] = useState(!!earlier)
  const subjectField = useRef<TextInput>(null)
  const descriptionField = useRef<TextInput>(null)
  const { subject, description, attachments } = ticket

  const change = (changes: Partial<Ticket>) => setTicket(now => ({ ...now, ...changes }))
  const isTooLong = (field: keyof typeof LONGEST) => ticket[field].length > LONGEST[field]
  const errors = {
    subject: useMessageText(messages.supportMaxCharacters, { limit: String(LONGEST.subject) }),
    description: useMessageText(messages.supportMaxCharacters, { limit: String(LONGEST.description) }),
  }

  const follow = (answer?: Promise<boolean>) =>
    void answer?.then(isSubmitted => {
      // What was changed meanwhile wasn't sent.
      if (isSubmitted) setTicket(now => (now === ticket ? EMPTY : now))
      setSubmitting(false)
    })
  const followEarlier = useEffectEvent(() => follow(earlier))
  useEffect(() => followEarlier(), [])

  const submit = () => {
    if (isSubmitting) return
    if (!subject.trim()) return ask(messages.enterSubject, subjectField)
    if (!description.trim()) return ask(messages.enterDescription, descriptionField)
    if (isTooLong('subject') || isTooLong('description')) return ask(messages.maxCharactersExceeded)
    setSubmitting(true)
    follow(dispatch(submitTicket(ticket)))
  }

  return (
    <ScrollView {...scrollBehavior()} style={styles.page} contentContainerStyle={styles.content}>
      <ScreenWidth>
        <ContentContainer style={styles.form}>
          <PATextInput
            withRef={subjectField}
            testID="subject-input"
            labelMessage={messages.supportSubject}
            returnKeyType="next"
            onSubmitEditing={() => descriptionField.current?.focus()}
            autoCapitalize="sentences"
            value={subject}
            onChangeText={text => change({ subject: text })}
            error={isTooLong('subject') ? errors.subject : undefined}
          />
          <PATextInput
            withRef={descriptionField}
            testID="description-input"
            labelMessage={messages.supportDescription}
            multiline
            autoCapitalize="sentences"
            value={description}
            onChangeText={text => change({ description: text })}
            error={isTooLong('description') ? errors.description : undefined}
            style={styles.description}
          />
          <Attachments
            pictures={attachments}
            onAdd={picture => setTicket(now => ({ ...now, attachments: [...now.attachments, picture] }))}
            onDelete={picture =>
              setTicket(now => ({
                ...now,
                attachments: now.attachments.filter(each => each !== picture),
              }))
            }
          />
          <AppButton labelMessage={messages.submit} isLoading={isSubmitting} onPress={submit} />
        </ContentContainer>
      </ScreenWidth>
    </ScrollView>
  )
}
