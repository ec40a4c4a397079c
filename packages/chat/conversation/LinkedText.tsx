import { Link } from '@zelto/ui-kit/components/text/Link'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Box } from '@zelto/ui-kit/core/layout'
import { useNavigate } from '../NavigationContext'
import { findLinks } from '../text/findLinks'
import { type ConversationMessage } from './ConversationMessage'
import { getPropsForItemType } from './itemLooks'

/** The text of a message. Web addresses and Markdown links in it can be pressed. */
export const LinkedText = ({ text, type }: { text: string; type: ConversationMessage['type'] }) => {
  const navigate = useNavigate()
  const { color } = getPropsForItemType(type)
  const look = { color, size: 'medium' } as const
  // Some messages arrive with the two characters "\" and "n" in place of a line break.
  const pieces = findLinks(text.replaceAll('\\n', '\n'))
  return (
    <Box paddingVertical={1}>
      <BodyText {...look} testID="chat-text">
        {pieces.map(({ text: piece, url }, index) =>
          url ? (
            <Link key={index} textDecorationColor={color} onPress={() => navigate(url)} testID="chat-link">
              {/* Links are blue by default, which can't be read on a dark bubble. */}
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
