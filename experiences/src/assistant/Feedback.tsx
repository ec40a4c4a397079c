/*
 * Shows a link button at the right edge, which hands the address of the support request form to
 * `followLink` when pressed.
 */
import { Button } from '@zelto/components/buttons/Button'
import { followLink } from '@zelto/platform/links/followLink'
import { messages } from '@zelto/translations/messages'
import { SUPPORT_REQUEST_URL } from '@zelto/utils/helpCenterUrl'
import { View } from 'react-native'
import { ASSISTANT_FEEDBACK_FORM_ID } from '../contentIds'

/**
 * The id is added as the first query parameter, so `SUPPORT_REQUEST_URL` has to come without a
 * query string of its own.
 */
const FORM_URL = `${SUPPORT_REQUEST_URL}?ticket_form_id=${ASSISTANT_FEEDBACK_FORM_ID}`

/** A link to the help centre's form for feedback about the assistant. */
export const Feedback = () => (
  <View style={{ alignItems: 'flex-end', paddingHorizontal: 20, paddingVertical: 8 }}>
    <Button
      appearance="link"
      intent="secondary"
      labelMessage={messages.zaGiveFeedback}
      labelStyle={{ fontSize: 16 }}
      onPress={() => followLink(FORM_URL)}
    />
  </View>
)
