/*
 * Connects the chat's context to its parts: each message becomes a `ConversationItem`, and the
 * coach goes to the banner. Scroll events flow from the list into `useBannerVisibility`, whose
 * result reaches the banner as `isVisible`, so scrolling collapses the banner without unmounting
 * it.
 */
import { Button } from '@zelto/ui-kit/components/button/Button'
import { Shadow } from '@zelto/ui-kit/components/surface/Shadow'
import { Box, Margin } from '@zelto/ui-kit/core/layout'
import { spacing } from '@zelto/ui-kit/core/tokens'
import { kitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { ScrollView, StyleSheet, View } from 'react-native'
import { CoachBanner } from '../banners/CoachBanner'
import { useChatContext } from './ChatProvider'
import { ConversationItem } from './ConversationItem'
import { useBannerVisibility } from './useBannerVisibility'

const LOAD_OLDER = kitMessage('12htTC', 'Load Older')

/**
 * `flex: 1` makes the chat fill the space that its parent gives it, so the messages scroll within
 * the list.
 */
const styles = StyleSheet.create({ chat: { flex: 1 }, list: { padding: spacing(2) } })

/** The conversation of the parent `ChatProvider`: a list of messages, with a banner below it that shows the coach. */
export const Chat = () => {
  const { coach, isApplicant, messages, planDefinitionName } = useChatContext()
  const { isBannerVisible, onScroll } = useBannerVisibility()
  // The `id` of a message is its key, so it must be unique and stay the same, or the item would
  // lose its state. Without a coach there is no banner, but the box with its border and shadow
  // remains.
  return (
    <View style={styles.chat}>
      <ScrollView
        contentContainerStyle={styles.list}
        onScroll={onScroll}
        scrollEventThrottle={16}
        testID="chat-list"
      >
        <Margin bottom={2}>
          {/* Always disabled: the chat can't load older messages yet. */}
          <Button variant="outline" state="disabled" text={LOAD_OLDER} />
        </Margin>
        {messages.map((message, index) => (
          <ConversationItem
            key={message.id}
            message={message}
            isMostRecentMessage={index === messages.length - 1}
          />
        ))}
      </ScrollView>
      <Shadow>
        <Box borderTopWidth="thin" borderTopColor="gray100">
          {coach && (
            <CoachBanner
              coach={coach}
              isApplicant={isApplicant}
              planDefinitionName={planDefinitionName}
              isVisible={isBannerVisible}
            />
          )}
        </Box>
      </Shadow>
    </View>
  )
}
