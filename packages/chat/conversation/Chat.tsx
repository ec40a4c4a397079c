import { Button } from '@zelto/ui-kit/components/button/Button'
import { Shadow } from '@zelto/ui-kit/components/surface/Shadow'
import { Box, Margin } from '@zelto/ui-kit/core/layout'
import { spacing } from '@zelto/ui-kit/core/tokens'
import { kitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { useState } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native'
import { CoachBanner, HEIGHT_OF_BANNER } from '../banners/CoachBanner'
import { DecoratedChatItem } from '../dialog/DecoratedChatItem'
import { DialogProvider } from '../dialog/DialogProvider'
import { useChatContext } from './ChatProvider'
import { type ConversationMessage, isAssistantMultiMessage } from './ConversationMessage'
import { Message } from './Message'
import { MessageImage } from './MessageImage'
import { MultiMessage } from './MultiMessage'

const LOAD_OLDER = kitMessage('12htTC', 'Load Older')

/** Scrolled further than this, the list hides the coach. */
const BANNER_OFFSET = 10
/** A list that doesn't scroll further than this keeps the banner: without it there would be nothing left to scroll. */
const SHORT_LIST = 3 * HEIGHT_OF_BANNER

const styles = StyleSheet.create({ chat: { flex: 1 }, list: { padding: spacing(2) } })

interface ItemProps {
  item: ConversationMessage
  isMostRecentMessage: boolean
}

const ConversationItem = ({ item, isMostRecentMessage }: ItemProps) => {
  const { saveDialog } = useChatContext()
  const { assistantDialogData: dialog, content } = item
  const isMulti = isAssistantMultiMessage(item)
  if (dialog && (isMulti || isMostRecentMessage))
    return (
      <DialogProvider dialog={dialog} saveDialog={saveDialog}>
        <DecoratedChatItem isMostRecentMessage={isMostRecentMessage}>
          {isMulti ? <MultiMessage {...{ item, isMostRecentMessage }} /> : <Message item={item} />}
        </DecoratedChatItem>
      </DialogProvider>
    )
  return content.pictures.length ? <MessageImage item={item} /> : <Message item={item} />
}

/** The conversation that the surrounding `ChatProvider` gives. */
export const Chat = () => {
  const { coach, isApplicant, messages, planDefinitionName } = useChatContext()
  const [isBannerVisible, setBannerVisible] = useState(true)
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const isShort = contentSize.height - layoutMeasurement.height < SHORT_LIST
    setBannerVisible(isVisible => contentOffset.y <= BANNER_OFFSET || (isVisible && isShort))
  }
  return (
    <View style={styles.chat}>
      <ScrollView
        contentContainerStyle={styles.list}
        onScroll={onScroll}
        scrollEventThrottle={16}
        testID="chat-list"
      >
        <Margin bottom={2}>
          {/* There is nothing yet that it could load. */}
          <Button variant="outline" state="disabled" text={LOAD_OLDER} />
        </Margin>
        {messages.map((item, index) => (
          <ConversationItem key={item.id} item={item} isMostRecentMessage={index === messages.length - 1} />
        ))}
      </ScrollView>
      <Shadow>
        <Box borderTopWidth="thin" borderTopColor="gray100">
          {coach && (
            <CoachBanner {...{ coach, isApplicant, planDefinitionName }} isVisible={isBannerVisible} />
          )}
        </Box>
      </Shadow>
    </View>
  )
}
