import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { fetchChatMessages } from '../../../actions/chat/fetchChatMessages'
import { LoadMoreButton } from '../../../components/buttons/LoadMoreButton'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectNewerLink, selectOlderLink } from '../../../store/slices/chat'
import { ChatColumn } from './ChatColumn'

const styles = StyleSheet.create({ button: { marginVertical: Space[3] } })

/** The button above the list that loads older messages, or below it for newer ones. Without more messages, there is no button. */
export const PageButton = ({ place }: { place: 'older' | 'newer' }) => {
  const dispatch = useDispatch()
  const hasMore = !!useSelector(place === 'older' ? selectOlderLink : selectNewerLink)
  if (!hasMore) return null
  return (
    // In browsers the column is only centred within a `View`, and the list puts none around its header and footer.
    <View>
      <ChatColumn>
        <LoadMoreButton
          labelMessage={place === 'older' ? messages.chatLoadOlder : messages.chatLoadNewer}
          load={() => dispatch(fetchChatMessages(place))}
          style={styles.button}
        />
      </ChatColumn>
    </View>
  )
}
