import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/enrollment'
import { SUPPORT_REQUEST_URL } from '@zelto/utils/helpCenterUrl'
import { textLanguage } from '@zelto/utils/messages'
import { useIntl } from 'react-intl'
import { linkTo, linkToSupport } from '../linkTo'
import { Paragraph } from './Paragraph'

/**
 * Says where to ask. The English sentence links to the help centre. The Spanish one asks for an email, so it shows the address.
 */
export const SupportLine = () => {
  const connect = useMessageText(messages.connectWithSupport)
  const supportEmailLink =
    textLanguage(useIntl()) === 'es' ? linkToSupport : linkTo(SUPPORT_REQUEST_URL)(connect)
  return <Paragraph message={{ message: messages.emailSupportWithQuestions, values: { supportEmailLink } }} />
}
