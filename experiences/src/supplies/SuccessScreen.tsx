import { Button } from '@zelto/components/buttons/Button'
import { SuccessDiscs } from '@zelto/components/content/SuccessDiscs'
import { Heading, TessorBody, TessorTextLink } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CheckmarkIcon } from '@zelto/icons/handDrawn/marks'
import { useAnnounced } from '@zelto/platform/announcements'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { type MessageDescriptor, type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { SUPPORT_EMAIL } from '@zelto/translations/names'
import { useEffect, useId } from 'react'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', width: '100%' },
  // Of the free height of the page, so that the message stands a little above the middle.
  spaceAbove: { flexGrow: 3 },
  spaceBelow: { flexGrow: 5, minHeight: 16 },
  centred: { alignItems: 'center', width: '100%', marginTop: 16 },
  text: { textAlign: 'center', maxWidth: '100%' },
  description: { textAlign: 'center', maxWidth: '70%' },
  buttons: { width: '100%', maxWidth: 400, marginTop: 24, gap: 12 },
})

interface Props {
  onClose: () => void
  title?: ZeltoIntlMessage
  description?: ZeltoIntlMessage
  /** The label of a second button. The button is only shown if there is an `onSecondaryAction`, too. */
  secondaryActionText?: MessageDescriptor
  onSecondaryAction?: () => void
}

/** Replaces a form that was sent. Says that all went well, whom to ask for help, and what to do next. */
export const SuccessScreen = ({
  onClose,
  title = messages['successScreen.text.heading'],
  description = messages['successScreen.text.description'],
  secondaryActionText,
  onSecondaryAction,
}: Props) => {
  const id = useId()
  const heading = useMessageText(title)
  const text = useMessageText(description)
  const body = { color: 'subdued', lineHeightMultiplier: 1.5 } as const
  // The person has just pressed the button at the end of a long form, so the page may be scrolled far down.
  useEffect(() => scrollIntoView(id, 'start'), [id])
  return (
    <View nativeID={id} style={styles.page}>
      <View style={styles.spaceAbove} />
      <SuccessDiscs hasWhiteDisc size={168} drawingSize={84}>
        <CheckmarkIcon width={48} height={48} />
      </SuccessDiscs>
      <View {...useAnnounced(`${heading} ${text}`)} style={styles.centred}>
        <Heading style={styles.text}>{heading}</Heading>
        <TessorBody {...body} style={styles.description}>
          {text}
        </TessorBody>
      </View>
      <View style={styles.spaceBelow} />
      <TessorBody {...body} style={styles.text}>
        {useMessageText(messages['successScreen.text.needHelp'])}
      </TessorBody>
      <TessorTextLink size="regular" weight="bold" link={`mailto:${SUPPORT_EMAIL}`} style={styles.text}>
        {useMessageText(messages['successScreen.text.supportEmail'])}
      </TessorTextLink>
      <View style={styles.buttons}>
        {secondaryActionText && onSecondaryAction && (
          <Button
            width="wide"
            intent="secondary"
            labelMessage={secondaryActionText}
            onPress={onSecondaryAction}
          />
        )}
        <Button
          width="wide"
          appearance="outline"
          intent="secondary"
          labelMessage={messages['successScreen.text.close']}
          onPress={onClose}
        />
      </View>
    </View>
  )
}
