/*
 * Draws two small centred captions, of which only the second reacts to a press. What contacting
 * support means is left to the caller, as the component neither navigates nor keeps state.
 */
import { Pressable } from '@zelto/ui-kit/components/Pressable'
import { CaptionText } from '@zelto/ui-kit/components/text/Text'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { type KitMessage, kitMessage } from '@zelto/ui-kit/intl/kitMessage'

interface Props {
  onPressContactSupport: () => void
  /**
   * If this is left out or undefined, the default text in the parameters below takes its place;
   * the same holds for `link`.
   */
  question?: KitMessage
  link?: KitMessage
}

/** A question with a link to support below it. */
export const SupportBanner = ({
  onPressContactSupport,
  question = kitMessage('CuspnB', 'Tech issues? Supply questions?'),
  link = kitMessage('5CI3KH', 'Contact support'),
}: Props) => (
  <Flex justify="center" wrap="wrap" gap={0.5}>
    <CaptionText weight="light" color="gray700" textAlign="center" text={question} />
    <FlexItem shrink={1}>
      <Pressable accessibilityRole="link" onPress={onPressContactSupport} reach={12}>
        <CaptionText weight="light" color="blueBase" textAlign="center" text={link} />
      </Pressable>
    </FlexItem>
  </Flex>
)
