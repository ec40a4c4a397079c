import { Avatar } from '@zelto/ui-kit/components/display/Avatar'
import { Link } from '@zelto/ui-kit/components/text/Link'
import { BodyText, CaptionText, ErrorText } from '@zelto/ui-kit/components/text/Text'
import { Box, Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { type ColorToken } from '@zelto/ui-kit/core/tokens'
import { type FlexLook } from '@zelto/ui-kit/core/viewStyle'
import { type ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { useNavigate } from '../NavigationContext'
import { findLinks } from '../text/findLinks'
import { useChatContext } from './ChatProvider'
import { type ConversationMessage } from './ConversationMessage'
import { relativeTime } from './relativeTime'

type Type = ConversationMessage['type']

interface ItemLook {
  bubble: FlexLook
  row: FlexLook
  color: ColorToken
}

const incomingBubble: FlexLook = { borderTopRadius: 'C', borderBottomRightRadius: 'C' }

const LOOKS: Record<Type, ItemLook> = {
  user: {
    bubble: { backgroundColor: 'blue900', borderTopRadius: 'C', borderBottomLeftRadius: 'C' },
    row: { direction: 'row-reverse' },
    color: 'white',
  },
  chatbot: {
    bubble: { backgroundColor: 'white', borderWidth: 'thin', borderColor: 'gray300', ...incomingBubble },
    row: { direction: 'row' },
    color: 'gray900',
  },
  coach: {
    bubble: { backgroundColor: 'gray300', ...incomingBubble },
    row: { direction: 'row' },
    color: 'gray900',
  },
}

export const getPropsForItemType = (type: Type) => LOOKS[type] ?? LOOKS.coach

const BUBBLE_PADDING = { paddingVertical: 0, paddingHorizontal: 1.5 }
const WIDEST_BUBBLE = 0.75

interface ChatItemProps extends Pick<ConversationMessage, 'type' | 'author'> {
  /** Stands under the bubble. */
  footer?: ReactNode
  /** Stand in the bubble. */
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
              <Box maxWidth={width * WIDEST_BUBBLE} {...BUBBLE_PADDING} {...bubble} testID="chat-bubble">
                {children}
              </Box>
            </FlexItem>
          </Flex>
          {/* It begins where the bubble does. */}
          <Box paddingLeft={isUser ? 0 : 5}>{footer}</Box>
        </Flex>
      </FlexItem>
    </Flex>
  )
}

const Timestamp = ({ sentOn, error }: { sentOn: string; error?: string | null }) => {
  const { now } = useChatContext()
  if (error) return <ErrorText typeScale="caption" text={error} testID="chat-timestamp-error" />
  return <CaptionText color="gray700" text={relativeTime(sentOn, now)} testID="chat-timestamp" />
}

const LinkedText = ({ text, type }: { text: string; type: Type }) => {
  const navigate = useNavigate()
  const { color } = getPropsForItemType(type)
  const look = { color, size: 'medium' } as const
  return (
    <Box paddingVertical={1}>
      <BodyText {...look} testID="chat-text">
        {findLinks(text.replaceAll('\\n', '\n')).map(({ text: piece, url }, index) =>
          url ? (
            <Link key={index} textDecorationColor={color} onPress={() => navigate(url)} testID="chat-link">
              {/* A link's own blue can't be read in every bubble. */}
              <BodyText {...look} weight="bold" text={piece} />
            </Link>
          ) : (
            piece
          ),
        )}
      </BodyText>
    </Box>
  )
}

/** A bubble with its writer's picture. */
export const ChatItem = Object.assign(Item, { Timestamp, Text: LinkedText })
