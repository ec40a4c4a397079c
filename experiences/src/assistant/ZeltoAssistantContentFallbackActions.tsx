import {
  trackClickedAssistantMessageCoach,
  trackClickedAssistantRequestSupport,
} from '@zelto/components/analytics/assistantEvents'
import { Button } from '@zelto/components/buttons/Button'
import {
  EmptyContentFallback,
  type EmptyStateImageType,
} from '@zelto/components/notices/EmptyContentFallback'
import { followLink } from '@zelto/platform/links/followLink'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PATIENT_WEBSITE_HOST } from '@zelto/translations/names'
import { SUPPORT_REQUEST_URL } from '@zelto/utils/helpCenterUrl'
import { StyleSheet } from 'react-native'
import { type ResultFacts } from './ResultFacts'

const CHAT_URL = `https://${PATIENT_WEBSITE_HOST}/chat`

const styles = StyleSheet.create({ button: { minWidth: 240, alignSelf: 'center' } })

export interface FallbackActions {
  /** Without it the website's chat opens. */
  onHandleMessageCareTeam?: () => void
  /** Without it the help centre's form opens. */
  onHandleSupportRequest?: () => void
}

interface Props extends FallbackActions {
  facts: ResultFacts
  imageType?: EmptyStateImageType
  mainText: MessageDescriptor
  subText?: MessageDescriptor
}

/** Whom to ask if the results don't help. */
export const ZeltoAssistantContentFallbackActions = ({
  facts,
  imageType,
  mainText,
  subText,
  onHandleMessageCareTeam = () => followLink(CHAT_URL),
  onHandleSupportRequest = () => followLink(SUPPORT_REQUEST_URL),
}: Props) => {
  const { resultId = '' } = facts
  return (
    <EmptyContentFallback
      defaultImageType={imageType}
      mainText={mainText}
      subText={subText}
      actions={
        <>
          <Button
            intent="secondary"
            labelMessage={messages.messageCareTeam}
            style={styles.button}
            onPress={() => {
              trackClickedAssistantMessageCoach({ ...facts, resultId })
              onHandleMessageCareTeam()
            }}
          />
          <Button
            intent="secondary"
            appearance="outline"
            labelMessage={messages.submitSupportRequest}
            style={styles.button}
            onPress={() => {
              trackClickedAssistantRequestSupport({ ...facts, resultId })
              onHandleSupportRequest()
            }}
          />
        </>
      }
    />
  )
}
