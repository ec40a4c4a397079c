import { useAnnounced } from '@zelto/platform/announcements'
import { isInBackground, onAppStateChange } from '@zelto/platform/appState'
import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { Animation } from '@zelto/theme/animation'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, Text, View } from 'react-native'
import { moveTo } from '../../components/layout/moveTo'
import { CheckmarkCircle, StatusError } from '../../components/pictures/appIcons'

const INNER_SPACE = 15

const styles = StyleSheet.create({
  // The white keeps the title of the screen from showing through.
  place: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.white },
  box: {
    flexDirection: 'row',
    paddingBottom: INNER_SPACE,
  },
  background: { ...StyleSheet.absoluteFill, opacity: 0.9 },
  texts: { flex: 1, justifyContent: 'center', paddingLeft: INNER_SPACE },
  text: { ...FontWeight.semibold, fontSize: FontSize[4], color: Colors.white },
})

const KINDS = {
  success: { color: Colors.chlorineGreen700, Icon: CheckmarkCircle },
  error: { color: Colors.ironRed700, Icon: StatusError },
}

export interface BannerAlert {
  type: keyof typeof KINDS
  message: string
}

/** Long texts need more time to be read. */
const readingTime = ({ message }: BannerAlert) => Math.max(4000, 70 * message.length)

/** Comes down from the top, stays long enough to be read, and goes. A press sends it away at once. */
export const Banner = ({ alert, onClosed }: { alert: BannerAlert; onClosed: () => void }) => {
  const { top, right, left } = useSafeAreaInsets()
  const { accessibilityRole } = useAnnounced(alert.message)
  const [height, setHeight] = useState(0)
  const [isOpen, setOpen] = useState(true)
  const [shown] = useState(() => new Animated.Value(0))

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    // Whoever leaves the app before an error is read has the whole time at the return. By then a success would seem to be
    // about the next reading.
    const follow = (state: string) => {
      clearTimeout(timer)
      if (state === 'active') timer = setTimeout(() => setOpen(false), readingTime(alert))
      else if (state === 'background' && alert.type === 'success') onClosed()
    }
    follow(isInBackground() ? 'background' : 'active')
    const stopFollowing = onAppStateChange(follow)
    return () => {
      stopFollowing()
      clearTimeout(timer)
    }
  }, [alert, onClosed])

  useEffect(() => {
    if (!height) return undefined
    const move = moveTo(shown, isOpen ? 1 : 0, Animation.ANIM_DURATION_SLOW)
    move.start(({ finished }) => {
      if (finished && !isOpen) onClosed()
    })
    return () => move.stop()
  }, [height, isOpen, shown, onClosed])

  const { color, Icon } = KINDS[alert.type]
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.place,
        {
          opacity: height ? 1 : 0,
          transform: [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] }) }],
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
        {/* In a browser the drawing alone would lie below the background. */}
        <View>
          <Icon color={Colors.white} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={6} maxFontSizeMultiplier={1.2} style={styles.text}>
            {alert.message}
          </Text>
        </View>
      </PressTarget>
    </Animated.View>
  )
}
