import { Callout } from '@zelto/components/notices/Callout'
import { usePageStart } from '@zelto/forms/usePageStart'
import { messages } from '@zelto/translations/messages'
import { View } from 'react-native'

/**
 * The notice at the top of a page that wasn't sent, because another device has changed its answers, and the person has to check
 * them first. When the notice appears, the page scrolls to it, and screen readers read from here: the person was at the button
 * at the end of the page.
 */
export const ChangedElsewhere = () => (
  <View {...usePageStart(1)}>
    <Callout intent="warning" description={messages.answersChangedElsewhere} style={{ marginBottom: 24 }} />
  </View>
)
