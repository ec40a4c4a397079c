import { messages } from '@zelto/translations/messages'
import { ModalWindow } from '@zelto/ui-kit/behaviour/ModalWindow'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { IconPressable } from '@zelto/ui-kit/components/button/IconPressable'
import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Box, Flex, Margin, Overlay } from '@zelto/ui-kit/core/layout'
import { type ColorToken } from '@zelto/ui-kit/core/tokens'
import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { useZeltoIntl } from '@zelto/ui-kit/intl/useZeltoIntl'
import { tID } from '@zelto/utils/testId'
import { type ReactNode, useEffect, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useMessageText } from '../text/useMessageText'

const OVERLAY_DELAY_MS = 1000

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
})

/** True from a second after the first opening on, for as long as the component exists. */
const useOverlay = (isVisible: boolean) => {
  const [wasOpened, setWasOpened] = useState(isVisible)
  const [isShown, setShown] = useState(false)
  if (isVisible && !wasOpened) setWasOpened(true)
  useEffect(() => {
    if (!wasOpened) return
    const timer = setTimeout(() => setShown(true), OVERLAY_DELAY_MS)
    return () => clearTimeout(timer)
  }, [wasOpened])
  return isShown
}

interface Action {
  message: KitMessage
  onPress: () => void
}

interface Props {
  isVisible: boolean
  /** The person asks to close it. */
  onClose: () => void
  titleMessage: KitMessage
  descriptionMessage?: KitMessage
  primaryButton?: Action
  secondaryButton?: Action
  /** Stands on the coloured half. */
  image?: ReactNode
  backgroundColor?: ColorToken
  /** Comes up behind the card a second after the first opening. */
  overlayComponent?: ReactNode
}

/** Celebrates something: a picture on a colour, above a title and what to do next. */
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
  const hasOverlay = useOverlay(isVisible)
  const closeLabel = useMessageText(messages.close)
  const { formatMessageAccessibility } = useZeltoIntl()
  return (
    <ModalWindow
      isOpen={isVisible}
      onClose={onClose}
      animationType="fade"
      isTransparent
      accessibilityLabel={formatMessageAccessibility(titleMessage)}
    >
      {hasOverlay && overlayComponent}
      <Overlay backgroundColor="black" backgroundAlpha={0.6} testID={tID('OverlayView')}>
        <ScrollView contentContainerStyle={styles.content}>
          <Box backgroundColor="white" borderRadius="B" overflow="hidden" width="100%" maxWidth={400}>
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
              </Margin>
            </Box>
          </Box>
        </ScrollView>
      </Overlay>
    </ModalWindow>
  )
}
