/*
 * Renders support topics as pressable rows, with a sentence below that links to the help centre.
 * The plan's name decides which topics remain, and both rows and link leave through the same
 * `navigate`. A row also passes its `forwardedUrl` to the screen it opens, while the link passes
 * nothing.
 */
import { Hr } from '@zelto/ui-kit/components/display/Hr'
import { Pressable } from '@zelto/ui-kit/components/Pressable'
import { Link } from '@zelto/ui-kit/components/text/Link'
import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Box, Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { kitMessage, type KitMessageDescriptor } from '@zelto/ui-kit/intl/kitMessage'
import { type ReactNode } from 'react'
import { useNavigate } from '../NavigationContext'
import { REVERSAL_PLAN } from '../reversalPlan'
import { ZENDESK_SCREEN_ID } from './helpCenterScreen'
import { SUPPORT_TOPICS } from './supportTopics'

const COMMON_SUPPORT_TOPICS = kitMessage('cEGeoe', 'Common Support Topics')
/** "For more topics, Visit the Support Center", of which the last four words are a link. */
const MORE_TOPICS: KitMessageDescriptor = {
  id: 'PYWJ+Z',
  defaultMessage: [
    { type: 0, value: 'For more topics, ' },
    { type: 8, value: 'link', children: [{ type: 0, value: 'Visit the Support Center' }] },
  ],
}

/** A list of subjects, each of which opens its page of the help centre, and a link to the help centre itself. */
export const CommonSupportTopics = ({ planDefinitionName }: { planDefinitionName?: string | null }) => {
  const navigate = useNavigate()
  // Topics marked `reversalOnly` need an exact match of the plan's name, so a null or missing name
  // leaves just the general ones.
  const topics = SUPPORT_TOPICS.filter(
    ({ reversalOnly }) => !reversalOnly || planDefinitionName === REVERSAL_PLAN,
  )
  // The name has to stay equal to the tag 'link' in `MORE_TOPICS`, through which the message hands
  // over the words to be wrapped.
  const link = (content: ReactNode) => (
    <Link size="small" onPress={() => navigate(ZENDESK_SCREEN_ID)}>
      {content}
    </Link>
  )
  // `forwardedUrl` is also the key of a row, so two topics in the list must not share one.
  return (
    <Flex direction="column">
      <Flex align="center" justify="space-between" gap={1} paddingVertical={2}>
        <FlexItem shrink={1}>
          <HeadingText size={2} text={COMMON_SUPPORT_TOPICS} />
        </FlexItem>
        <Icon name="book-open-bookmark" stroke="purple500" />
      </Flex>
      <Hr />
      {topics.map(({ title, id, forwardedUrl }) => (
        <Pressable key={forwardedUrl} onPress={() => navigate(id, { forwardedUrl })}>
          <Flex align="center" justify="space-between" gap={1} paddingVertical={2}>
            <FlexItem shrink={1}>
              <BodyText text={title} />
            </FlexItem>
            <Icon name="chevron-right" stroke="blue900" height={16} />
          </Flex>
        </Pressable>
      ))}
      <Hr />
      <Box paddingVertical={2}>
        <BodyText size="small" text={[MORE_TOPICS, { link }]} />
      </Box>
    </Flex>
  )
}
