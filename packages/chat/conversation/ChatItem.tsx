import { Avatar } from '@zelto/ui-kit/components/display/Avatar'
import { CaptionText, ErrorText } from '@zelto/ui-kit/components/text/Text'
import { Box, Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { type ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { useChatContext } from './ChatProvider'
import { type ConversationMessage } from './ConversationMessage'
import { getPropsForItemType } from './itemLooks'
import { LinkedText } from './LinkedText'
import { relativeTime } from './relativeTime'

const BUBBLE_PADDING = { paddingVertical: 0, paddingHorizontal: 1.5 }
/** The largest width of a bubble, as a share of the window's. */
const MAX_BUBBLE_WIDTH = 0.75
/** The width of an avatar and of the gap beside it. */
const AVATAR_SPACE = 5

interface ChatItemProps extends Pick<ConversationMessage, 'type' | 'author'> {
  /** Shown below the bubble. */
  footer?: ReactNode
  /** The content of the bubble. */
  children?: ReactNode
}

const Item = ({ type, author, footer, children }: ChatItemProps) => {
  const { width } = useWindowDimensions()
  const { bubble, row } = getPropsForItemType(type)
  const isUser = type === 'user'
  return (
    <Flex align="flex-end" gap={1} paddingBottom={2} {...row} testID="chat-container">
      <FlexItem shrink={1}>
        <Flex
          direction="column"
          align={isUser ? 'flex-end' : 'flex-start'}
          gap={0.5}
          testID="chat-bubble-wrapper"
        >
          <Flex align="flex-end" gap={1} maxWidth="100%">
            {!isUser && <Avatar user={author} size="small" testID="chat-avatar" />}
            <FlexItem shrink={1}>
              <Box maxWidth={width * MAX_BUBBLE_WIDTH} {...BUBBLE_PADDING} {...bubble} testID="chat-bubble">
                {children}
              </Box>
            </FlexItem>
          </Flex>
          <Box paddingLeft={isUser ? 0 : AVATAR_SPACE}>{footer}</Box>
        </Flex>
      </FlexItem>
    </Flex>
  )
}

/** When a message was sent, or an error in its place. */
const Timestamp = ({ sentOn, error }: { sentOn: string; error?: string | null }) => {
  const { now } = useChatContext()
  if (error) return <ErrorText typeScale="caption" text={error} testID="chat-timestamp-error" />
  return <CaptionText color="gray700" text={relativeTime(sentOn, now)} testID="chat-timestamp" />
}

/** The bubble of a message, with its writer's picture beside it. `Timestamp` and `Text` are parts to fill it with. */
export const ChatItem = Object.assign(Item, { Timestamp, Text: LinkedText })
