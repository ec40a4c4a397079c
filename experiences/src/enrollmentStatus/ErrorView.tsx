import { Heading } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { ScrollView } from 'react-native'
import { linkToSupport } from '../linkTo'
import { Paragraph } from './Paragraph'

/** Shown instead of a page that couldn't be loaded. */
export const ErrorView = () => (
  <ScrollView>
    <Heading testID="error-page-header">{useMessageText(messages.whoops)}</Heading>
    <Paragraph message={{ message: messages.pageError, values: { supportEmailLink: linkToSupport } }} />
  </ScrollView>
)
