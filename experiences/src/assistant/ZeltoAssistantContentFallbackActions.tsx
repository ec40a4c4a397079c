/*
 * Fills an `EmptyContentFallback` with the given texts, the note about urgent cases and two
 * buttons. Each button first sends its event with the tracking properties and then calls its
 * handler, which is either the parent's or a default that follows a link. `SearchResults` uses it
 * both below a list and as a page of its own.
 */
import {
  trackClickedAssistantMessageCoach,
  trackClickedAssistantRequestSupport,
} from '@zelto/components/analytics/assistantEvents'
import { Button } from '@zelto/components/buttons/Button'
import {
  EmptyContentFallback,
  type EmptyStateImageType,
} from '@zelto/components/notices/EmptyContentFallback'
import { Label } from '@zelto/components/text/textFamily'
import { followLink } from '@zelto/platform/links/followLink'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PATIENT_WEBSITE_HOST } from '@zelto/translations/names'
import { SUPPORT_REQUEST_URL } from '@zelto/utils/helpCenterUrl'
import { StyleSheet } from 'react-native'
import { type TrackingContext } from './TrackingContext'

const CHAT_URL = `https://${PATIENT_WEBSITE_HOST}/chat`

/**
 * The minimum width gives both buttons the same size as long as their labels fit into it.
 */
const styles = StyleSheet.create({
  // With the look and the distances of the texts above it.
  urgency: { marginTop: -8, fontSize: 16, lineHeight: 22, textAlign: 'center' },
  button: { minWidth: 240, alignSelf: 'center' },
})

/**
 * A callback replaces the link entirely, but not the event, which is sent in either case.
 */
export interface FallbackActions {
  /** By default, the chat on the programme's website opens. */
  onHandleMessageCareTeam?: () => void
  /** By default, the support form of the help centre opens. */
  onHandleSupportRequest?: () => void
}

interface Props extends FallbackActions {
  tracking: TrackingContext
  /**
   * Left out below a list of results, where the actions are only a footer. The pages without
   * results pass "error" or "empty".
   */
  imageType?: EmptyStateImageType
  mainText: MessageDescriptor
  subText?: MessageDescriptor
}

/** Two buttons for people whom the results didn't help: one writes to the care team, the other asks the support. */
export const ZeltoAssistantContentFallbackActions = ({
  tracking,
  imageType,
  mainText,
  subText,
  onHandleMessageCareTeam = () => followLink(CHAT_URL),
  onHandleSupportRequest = () => followLink(SUPPORT_REQUEST_URL),
}: Props) => {
  // The id is optional in the tracking context, but these events get an empty text instead of
  // undefined. It has to follow `...tracking` in the calls below, or the undefined value would
  // win.
  const { resultId = '' } = tracking
  return (
    <EmptyContentFallback
      defaultImageType={imageType}
      mainText={mainText}
      subText={subText}
      actions={
        <>
          <Label message={messages.chatUrgency} style={styles.urgency} />
          <Button
            intent="secondary"
            labelMessage={messages.messageCareTeam}
            style={styles.button}
            onPress={() => {
              // Tracked before the handler runs, since that may lead away from the page.
              trackClickedAssistantMessageCoach({ ...tracking, resultId })
              onHandleMessageCareTeam()
            }}
          />
          <Button
            intent="secondary"
            appearance="outline"
            labelMessage={messages.submitSupportRequest}
            style={styles.button}
            onPress={() => {
              trackClickedAssistantRequestSupport({ ...tracking, resultId })
              onHandleSupportRequest()
            }}
          />
        </>
      }
    />
  )
}
