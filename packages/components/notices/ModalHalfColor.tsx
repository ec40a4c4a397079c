/*
 * Places a decoration, a dimming layer and a scrollable card inside a `ModalWindow`. The caller
 * owns the visibility: `isVisible` controls the window and also starts the wait for the
 * decoration. The close button and the window's own request to close both end in `onClose`, which
 * has to make `isVisible` false. The action buttons run just their own `onPress`, so a button that
 * should also close the modal has to do so there.
 */
import { messages } from '@zelto/translations/messages'
import { ModalWindow } from '@zelto/ui-kit/behaviour/ModalWindow'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { IconPressable } from '@zelto/ui-kit/components/button/IconPressable'
import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Box, Flex, Margin, Overlay as DarkBackground } from '@zelto/ui-kit/core/layout'
import { type ColorToken } from '@zelto/ui-kit/core/tokens'
import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { useZeltoIntl } from '@zelto/ui-kit/intl/useZeltoIntl'
import { tID } from '@zelto/utils/testId'
import { type ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useMessageText } from '../text/useMessageText'
import { useDelayedOverlay } from './useDelayedOverlay'

/**
 * `flexGrow` makes the content at least as high as the scroll view, so a low card is centred. A
 * card that is higher makes the content grow beyond that, and it can be scrolled.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
})

interface Action {
  message: KitMessage
  onPress: () => void
}

interface Buttons {
  primaryButton?: Action
  secondaryButton?: Action
}

/**
 * The secondary button comes first in the row, and each button is left out without its action.
 * With neither, the empty row is still rendered, below the margin that `ModalHalfColor` puts above
 * it.
 */
const ButtonRow = ({ primaryButton, secondaryButton }: Buttons) => (
  <Flex gap={1} wrap="wrap" childrenGrow={1} childrenShrink={1}>
    {secondaryButton && (
      <Button
        variant="outline"
        text={secondaryButton.message}
        testID={tID('modal-half-color-secondary-button')}
        onPress={secondaryButton.onPress}
      />
    )}
    {primaryButton && (
      <Button
        text={primaryButton.message}
        testID={tID('modal-half-color-primary-button')}
        onPress={primaryButton.onPress}
      />
    )}
  </Flex>
)

/**
 * Through `Buttons`, the two actions are props of the modal itself, which hands them on to
 * `ButtonRow` unchanged.
 */
interface Props extends Buttons {
  isVisible: boolean
  /** Called when the person wants to close the modal. */
  onClose: () => void
  titleMessage: KitMessage
  /**
   * Without it, the margin above it is left out too, and the buttons follow the title.
   */
  descriptionMessage?: KitMessage
  /** Shown in the coloured upper half of the card. */
  image?: ReactNode
  /**
   * A token of the UI kit rather than a CSS colour. The area that it fills has a padding, so a
   * strip of colour remains even without an `image`.
   */
  backgroundColor?: ColorToken
  /** A decoration behind the card, such as confetti. Appears a second after the modal has first opened. */
  overlayComponent?: ReactNode
}

/** A modal that congratulates: a card with a picture on a coloured background, and a text with buttons below it. */
export const ModalHalfColor = ({
  isVisible,
  onClose,
  titleMessage,
  descriptionMessage,
  primaryButton,
  secondaryButton,
  image,
  backgroundColor = 'funcBlue100',
  overlayComponent,
}: Props) => {
  // The hook remembers the first opening as long as this component stays mounted. A parent that
  // keeps it and toggles `isVisible` gets the wait once; a parent that mounts it anew for each
  // opening gets the wait each time.
  const isOverlayShown = useDelayedOverlay(isVisible)
  const closeLabel = useMessageText(messages.close)
  // The title is also the accessible name of the window, so it is needed as a plain string besides
  // the message that `HeadingText` gets.
  const { formatMessageAccessibility } = useZeltoIntl()
  return (
    <ModalWindow
      isOpen={isVisible}
      onClose={onClose}
      animationType="fade"
      isTransparent
      accessibilityLabel={formatMessageAccessibility(titleMessage)}
    >
      {isOverlayShown && overlayComponent}
      <DarkBackground backgroundColor="black" backgroundAlpha={0.6} testID={tID('OverlayView')}>
        <ScrollView contentContainerStyle={styles.content}>
          <Box backgroundColor="white" borderRadius="D" overflow="hidden" width="100%" maxWidth={400}>
            <Box position="absolute" top={16} right={16} zIndex={1}>
              <IconPressable name="remove" accessibilityLabel={closeLabel} onPress={onClose} />
            </Box>
            <Flex
              testID={tID('modal-half-color-image-background')}
              justify="center"
              padding={3}
              backgroundColor={backgroundColor}
            >
              {image}
            </Flex>
            <Box padding={3}>
              <HeadingText size={3} weight="bold" textAlign="center" text={titleMessage} />
              {descriptionMessage && (
                <Margin top={1}>
                  <BodyText weight="light" textAlign="center" text={descriptionMessage} />
                </Margin>
              )}
              <Margin top={2.5}>
                <ButtonRow primaryButton={primaryButton} secondaryButton={secondaryButton} />
              </Margin>
            </Box>
          </Box>
        </ScrollView>
      </DarkBackground>
    </ModalWindow>
  )
}
