import { SupportEmailLink } from '@zelto/components/links/SupportEmailLink'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { SUPPORT_REQUEST_URL } from '@zelto/utils/helpCenterUrl'
import { textLanguage } from '@zelto/utils/messages'
import { type ComponentProps } from 'react'
import { useIntl } from 'react-intl'
import { LAB_SUPPORT_FORM_ID } from '../contentIds'

const LAB_SUPPORT_URL = `${SUPPORT_REQUEST_URL}?ticket_form_id=${LAB_SUPPORT_FORM_ID}`

type Look = Pick<ComponentProps<typeof SupportEmailLink>, 'weight' | 'size'>

/**
 * The link in the message `questionsLabwork`. In English it opens the support form of the help centre. The Spanish message
 * asks people to write an email, so its link does that.
 */
export const LabSupportLink = (look: Look) => {
  const text = useMessageText(messages.supportTeam)
  const isEmailLink = textLanguage(useIntl()) === 'es'
  return <SupportEmailLink {...look} {...(!isEmailLink && { link: LAB_SUPPORT_URL, text })} />
}
