/*
 * Shows a bar with a warning as long as `useUrgencyBanner` says that it is visible, and renders
 * nothing otherwise. The whole bar is one press target that calls `dismiss`; the cross at its end
 * is only an icon without a handler of its own. As the component has no props, `memo` keeps it
 * from rendering again along with its parent.
 */
import { useUrgencyBanner } from '@zelto/chat/banners/urgencyBannerDate'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

/**
 * `pressed` only replaces the background: it comes after `banner` in the style array, and the
 * later style wins.
 */
const styles = StyleSheet.create({
  banner: {
    width: '100%',
    minHeight: Sizes.BTN_MIN_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space[3],
    paddingHorizontal: Sizes.GUTTER_SIZE_LARGE,
    paddingVertical: Space[2],
    backgroundColor: Colors.phosphorousOrange100,
  },
  pressed: { backgroundColor: Colors.phosphorousOrange300 },
  text: { flex: 1, fontSize: FontSize[4], color: Colors.phosphorousOrange900, textAlign: 'center' },
})

/** Tells people to call the emergency number instead of writing if something is urgent. A press hides the banner for two days. */
export const UrgencyBanner = memo(() => {
  const { isVisible, dismiss } = useUrgencyBanner()
  const label = useMessageText(messages.chatUrgencyLabel)
  // Must stay below both hooks, because React needs the same hooks in the same order at each
  // render, whether the banner is visible or not.
  if (!isVisible) return null
  return (
    <PressTarget aria-label={label} onPress={dismiss}>
      {({ pressed }) => (
        <View style={[styles.banner, pressed && styles.pressed]}>
          <AppText message={messages.chatUrgency} style={styles.text} />
          <FontIcon name="close" size={15} color={Colors.phosphorousOrange900} />
        </View>
      )}
    </PressTarget>
  )
})
