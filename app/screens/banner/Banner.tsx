import { useAnnounced } from '@zelto/platform/announcements'
import { isInBackground, onAppStateChange } from '@zelto/platform/appState'
import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { Animation } from '@zelto/theme/animation'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, StyleSheet, Text, View } from 'react-native'
import { moveTo } from '../../components/layout/moveTo'
import { CheckmarkCircle, StatusError } from '../../components/pictures/appIcons'

const INNER_SPACE = 15

const styles = StyleSheet.create({
  // The coloured background is slightly transparent. This white keeps the screen's title from showing through.
  place: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.white },
  box: {
    flexDirection: 'row',
    paddingBottom: INNER_SPACE,
  },
  background: { ...StyleSheet.absoluteFill, opacity: 0.9 },
  texts: { flex: 1, justifyContent: 'center', paddingLeft: INNER_SPACE },
  text: { ...FontWeight.semibold, fontSize: FontSize[4], color: Colors.white },
})

const LOOKS = {
  success: { color: Colors.chlorineGreen700, Icon: CheckmarkCircle },
  error: { color: Colors.ironRed700, Icon: StatusError },
}

export interface BannerAlert {
  type: keyof typeof LOOKS
  message: string
}

/** How long the banner stays: longer texts need more time to be read. */
const getReadingTimeMs = (message: string) => Math.max(4000, 70 * message.length)

/**
 * Shows an alert at the top of the window. The banner slides in, and closes by itself after some seconds, or when it is
 * pressed. `onClosed` is called once it is out of sight.
 */
export const Banner = ({ alert, onClosed }: { alert: BannerAlert; onClosed: () => void }) => {
  const { type, message } = alert
  const { top, right, left } = useSafeAreaInsets()
  /** 0 until the banner has appeared. */
  const [height, setHeight] = useState(0)
  // Not announced before that: a question about a reading may open in the same moment, and then the banner never appears.
  const { accessibilityRole } = useAnnounced(height ? message : undefined)
  const [isOpen, setOpen] = useState(true)
  /** 0 above the window, 1 in its place. */
  const [position] = useState(() => new Animated.Value(0))
  const close = useEffectEvent(onClosed)

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    // If the person leaves the app, an error stays, and its time starts again when they return. A success closes at once, without an
    // animation: after the return it would seem to be about what they do then.
    const onStateChange = (state: string) => {
      clearTimeout(timer)
      if (state === 'active') timer = setTimeout(() => setOpen(false), getReadingTimeMs(message))
      else if (state === 'background' && type === 'success') close()
    }
    onStateChange(isInBackground() ? 'background' : 'active')
    const unsubscribe = onAppStateChange(onStateChange)
    return () => {
      unsubscribe()
      clearTimeout(timer)
    }
  }, [type, message])

  useEffect(() => {
    // The banner is invisible until its height is known, which depends on the text.
    if (!height) return undefined
    const animation = moveTo(position, isOpen ? 1 : 0, Animation.ANIM_DURATION_SLOW)
    animation.start(({ finished }) => {
      if (finished && !isOpen) close()
    })
    return () => animation.stop()
  }, [height, isOpen, position])

  const { color, Icon } = LOOKS[type]
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.place,
        {
          opacity: height ? 1 : 0,
          transform: [
            { translateY: position.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] }) },
          ],
        },
      ]}
    >
      <PressTarget
        accessibilityRole={accessibilityRole}
        onPress={() => setOpen(false)}
        style={[
          styles.box,
          {
            paddingTop: top + Space[5],
            paddingLeft: left + INNER_SPACE,
            paddingRight: right + INNER_SPACE,
          },
        ]}
      >
        <View style={[styles.background, { backgroundColor: color }]} />
        {/* Without this View, a browser would draw the icon below the background. */}
        <View>
          <Icon color={Colors.white} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={6} maxFontSizeMultiplier={1.2} style={styles.text}>
            {message}
          </Text>
        </View>
      </PressTarget>
    </Animated.View>
  )
}
