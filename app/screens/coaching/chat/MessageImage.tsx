/*
 * Shows a photo as a square that can be pressed, and passes the same `url` to the overlay that
 * opens. While the message is being sent, the placeholder is half transparent and an activity
 * indicator lies over the photo.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { StyleSheet } from 'react-native'
import FadeInImage from '../../../components/pictures/FadeInImage'
import { navigateToImageModalOverlay } from '../../../navigation/overlays'

/**
 * The height follows from the width and not from the photo, so the row has its final size before
 * the photo has loaded: in a parent 300 wide, the frame is 240 by 240. `fill` needs that fixed
 * frame for its percentages, and `overflow` cuts the photo at the round corners.
 */
const styles = StyleSheet.create({
  frame: {
    width: '80%',
    aspectRatio: 1,
    marginBottom: Sizes.GUTTER_SIZE / 4,
    borderRadius: Sizes.CHAT_BUBBLE_RADIUS,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  fill: { width: '100%', height: '100%' },
})

interface Props {
  url: string
  /**
   * Doesn't disable the press: the photo also opens while it is being sent.
   */
  isSendingImage: boolean
}

/** A photo in a message, cut to a square. A press opens the whole photo. */
export const MessageImage = ({ url, isSendingImage }: Props) => {
  const openPhoto = useSinglePress(() => void navigateToImageModalOverlay({ uri: url }))
  return (
    <PressTarget
      accessibilityLabel={useMessageText(messages.chatPhoto)}
      aria-busy={isSendingImage}
      pressedOpacity={0.7}
      onPress={openPhoto}
      style={styles.frame}
    >
      <FadeInImage
        source={{ uri: url, cache: 'force-cache' }}
        resizeMode="cover"
        placeholderStyle={[styles.fill, isSendingImage && { opacity: 0.5 }]}
        style={styles.fill}
      />
      {isSendingImage && <CenteredActivityIndicator color="light" />}
    </PressTarget>
  )
}
