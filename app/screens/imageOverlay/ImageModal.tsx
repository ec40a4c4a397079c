/*
 * Fades and grows a photo in when it mounts, and plays the reverse before the overlay is
 * dismissed. One opacity value drives the backdrop, the photo and the close button, so they appear
 * and vanish together, while the scale moves only the photo. The photo and the button share the
 * same close function.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { Animation } from '@zelto/theme/animation'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import FullscreenOverlay from '../../components/layout/FullscreenOverlay'
import { growIn } from '../../components/layout/growIn'
import { moveTo } from '../../components/layout/moveTo'
import FadeInImage from '../../components/pictures/FadeInImage'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { dismissImageModalOverlay } from '../../navigation/overlays'

/**
 * The scale at which the photo starts and to which it returns on closing.
 */
const SMALL = 0.9
const OPACITY = 0.95

const styles = StyleSheet.create({
  fill: { flex: 1 },
  placeholder: { flexGrow: 1, backgroundColor: 'transparent' },
  close: { position: 'absolute', top: 0, left: Space[4] },
  pill: {
    borderRadius: 30,
    paddingVertical: Space[3],
    paddingHorizontal: Space[5],
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
})

/** Shows a photo over the whole screen. A press anywhere closes it. */
const ImageModal = ({ uri }: { uri: string }) => {
  const label = useMessageText(messages.chatPhoto)
  // Created once through the state initialiser. A new Animated.Value on each render would lose the
  // progress of the animation.
  const [opacity] = useState(() => new Animated.Value(0))
  const [scale] = useState(() => new Animated.Value(SMALL))
  // Stops the opening animation if the overlay is unmounted before it ends.
  useEffect(() => {
    const opening = growIn(opacity, scale, OPACITY)
    opening.start()
    return () => opening.stop()
  }, [opacity, scale])

  // Dismissal waits for the callback of both animations, as an earlier one would cut off the fade.
  // The callback doesn't check whether they finished, so an interrupted closing still dismisses
  // the overlay.
  const close = () =>
    Animated.parallel([
      moveTo(opacity, 0, Animation.ANIM_DURATION_QUICK),
      moveTo(scale, SMALL, Animation.ANIM_DURATION_QUICK),
    ]).start(() => {
      // The back button may have closed it already.
      dismissImageModalOverlay().catch(() => {})
    })

  return (
    <FullscreenOverlay tint="dark" opacity={opacity}>
      <UnseenHeading message={messages.chatPhoto} />
      {/* With keys it is closed by the button or by Escape. */}
      <PressTarget
        accessibilityRole="image"
        accessibilityLabel={label}
        tabIndex={-1}
        pressedOpacity={0.8}
        onPress={close}
        style={styles.fill}
      >
        <Animated.View style={[styles.fill, { opacity, transform: [{ scale }] }]}>
          <FadeInImage
            source={{ uri, cache: 'force-cache' }}
            resizeMode="contain"
            indicatorColor="light"
            placeholderStyle={styles.placeholder}
            style={styles.fill}
          />
        </Animated.View>
      </PressTarget>
      <Animated.View style={[styles.close, { opacity }]}>
        <PressTarget pressedOpacity={0.7} onPress={close} style={styles.pill}>
          <AppText allowFontScaling={false} bold color="white" message={messages.close} />
        </PressTarget>
      </Animated.View>
    </FullscreenOverlay>
  )
}

export default ImageModal
