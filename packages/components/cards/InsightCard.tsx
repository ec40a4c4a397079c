/*
 * Renders one insight as a card: an optional close button on the corner, then a column with icon
 * and title, details, an optional link and the feedback question. The card has no state of its
 * own. Presses go straight to the caller's handlers, while the selected thumb lives in
 * `FeedbackContainer`, which reads `feedback` only when it mounts. A list that swaps insights
 * therefore needs a `key` for each of them.
 */
import { CloseIcon } from '@zelto/icons/handDrawn/CloseIcon'
import { platformName } from '@zelto/platform/name'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { Box, Circle, Flex, ShiftBy } from '@zelto/ui-kit/core/layout'
import { colors } from '@zelto/ui-kit/core/tokens'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { Image, StyleSheet } from 'react-native'
import { Button } from '../buttons/Button'
import { Heading, TessorLabel } from '../text/tessorText'
import { useMessageText } from '../text/useMessageText'
import { Card } from './Card'
import { type FeedbackChoice } from './FeedbackButton'
import { FeedbackContainer } from './FeedbackContainer'

/**
 * The card has only vertical padding. The sections bring their own horizontal padding, so that the
 * line above the feedback question isn't inset with the texts. The offset of -16 is half of the
 * close button's 32, which puts its centre at about the corner. Clipping the card's overflow would
 * cut that button off.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 20 },
  // Overlaps the corner of the card.
  close: { position: 'absolute', top: -16, right: -16, zIndex: 1 },
  icon: { width: 48, height: 48 },
  title: { flexShrink: 1 },
  // The padding enlarges the touchable area. The negative margin keeps the layout as it would be without.
  link: { alignSelf: 'flex-start', paddingVertical: 12, marginVertical: -12 },
  linkLabel: { fontSize: 14, lineHeight: 14 },
})

/**
 * An empty `iconUrl` counts as none, and the title then starts at the left.
 */
export interface InsightCardModel {
  title: string
  details: string
  iconUrl?: string
  /**
   * The card doesn't open the `url` itself but passes it to `handlers.link`.
   */
  ctaLink?: { url: string; label: ZeltoIntlMessage }
  /** The rating that the person gave earlier. */
  feedback?: FeedbackChoice
}

interface Props {
  insight: InsightCardModel
  /**
   * The first three are required even if the insight has no link. `like` and `dislike` go
   * unchanged to `FeedbackContainer`, and may be called repeatedly.
   */
  handlers: {
    link: (url: string) => void
    like: () => void
    dislike: () => void
    /** Called by the close button, which is only shown with this handler. The caller then has to remove the card. */
    dismiss?: () => void
  }
}

/** Something that the person's readings show, with a link for more and the question whether this was helpful. */
export const InsightCard = ({
  insight: { title, details, iconUrl, ctaLink, feedback },
  handlers: { link, like, dislike, dismiss },
}: Props) => {
  // Read here and not beside the button, because that is rendered conditionally and hooks have to
  // run on every render.
  const closeLabel = useMessageText(messages.close)
  return (
    <Card style={styles.card}>
      {dismiss && (
        <PressTarget
          accessibilityLabel={closeLabel}
          hitSlop={6}
          pressedOpacity={0.5}
          onPress={dismiss}
          style={styles.close}
        >
          <Circle size={32} backgroundColor="gray100" borderWidth="thin" borderColor="gray300">
            <CloseIcon width={11.25} height={12.19} />
          </Circle>
        </PressTarget>
      )}
      <Flex direction="column" gap={1}>
        <Flex align="center" gap={2} paddingHorizontal={2.5}>
          {!!iconUrl && <Image source={{ uri: iconUrl }} resizeMode="contain" style={styles.icon} />}
          <Heading size={4} style={styles.title}>
            {title}
          </Heading>
        </Flex>
        <Box paddingHorizontal={2.5}>
          <TessorLabel lineHeightMultiplier={1.5} color={colors.gray700}>
            {details}
          </TessorLabel>
        </Box>
        {ctaLink && (
          <Box paddingHorizontal={2.5}>
            <Button
              intent="secondary"
              appearance="link"
              size="small"
              alignLabel="left"
              labelMessage={ctaLink.label}
              labelStyle={styles.linkLabel}
              iconAfter={
                <ShiftBy x={-4} y={platformName === 'web' ? 0 : -1}>
                  <Icon name="chevron-right" stroke="blueBase" width={12} height={12} />
                </ShiftBy>
              }
              onPress={() => link(ctaLink.url)}
              style={styles.link}
            />
          </Box>
        )}
        <FeedbackContainer {...{ feedback, like, dislike }} />
      </Flex>
    </Card>
  )
}
