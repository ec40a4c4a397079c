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

/** Leads to the help centre, as a part of `questionsLabwork`. The Spanish sentence asks for a mail. */
export const LabSupportLink = (look: Look) => {
  const text = useMessageText(messages.supportTeam)
  const isMail = textLanguage(useIntl()) === 'es'
  return <SupportEmailLink {...look} {...(!isMail && { link: LAB_SUPPORT_URL, text })} />
}
