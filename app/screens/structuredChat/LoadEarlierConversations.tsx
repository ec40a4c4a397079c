import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { fetchMoreConversations } from '../../actions/structuredChat/fetchStructuredChatConversations'
import { LoadMoreButton } from '../../components/buttons/LoadMoreButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectHasUsedStructuredChat } from '../../store/slices/appPreferences'

const styles = StyleSheet.create({ column: { marginTop: Space[5] } })

/** The button above the list that loads conversations of earlier months. People who have never used the chat don't see it. */
export const LoadEarlierConversations = () => {
  const dispatch = useDispatch()
  const hasUsedChat = useSelector(selectHasUsedStructuredChat)
  if (!hasUsedChat) return null
  return (
    // In browsers the column is only centred within a `View`, and the list puts none around its header.
    <View>
      <ContentColumn fills={false} style={styles.column}>
        <LoadMoreButton
          labelMessage={messages.structuredChatLoadMore}
          load={() => dispatch(fetchMoreConversations())}
        />
      </ContentColumn>
    </View>
  )
}
