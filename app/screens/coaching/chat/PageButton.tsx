import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { fetchChatMessages } from '../../../actions/chat/fetchChatMessages'
import { LoadMoreButton } from '../../../components/buttons/LoadMoreButton'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectNewerLink, selectOlderLink } from '../../../store/slices/chat'
import { ChatColumn } from './ChatColumn'

const styles = StyleSheet.create({ button: { marginVertical: Space[3] } })

/** Loads older messages above the list, or newer ones below it. Gone when there are no more. */
export const PageButton = ({ place }: { place: 'older' | 'newer' }) => {
  const dispatch = useDispatch()
  const hasMore = !!useSelector(place === 'older' ? selectOlderLink : selectNewerLink)
  if (!hasMore) return null
  return (
    // In a browser the column is centred only within a view, which the list doesn't put around it.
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
