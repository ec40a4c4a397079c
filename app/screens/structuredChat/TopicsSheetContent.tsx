/*
 * Lays out the window from top to bottom as a free area that closes it, the sheet with its title
 * and scrolling topics, and a footer with the close button. Two transitions run on mount and run
 * back when `isClosing` becomes true, one for the backdrop and one for the sheet. The component
 * keeps no open state of its own and reports through `onClose` and `onSelect`.
 */
import { animationDuration } from '@zelto/platform/animationDuration'
import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { useTransition } from '@zelto/platform/transition'
import { Animation } from '@zelto/theme/animation'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { type StructuredChatTopic } from '@zelto/wire/structuredChat'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import FullscreenOverlay from '../../components/layout/FullscreenOverlay'
import { TopicsList } from '../coaching/answers/TopicsList'
import { TopicsSheetButton } from './TopicsSheetButton'

/** How far the sheet rises while it opens. */
const RISE = 20

/**
 * `closing` stops touches during the fade-out, as another tap would call `onClose` again.
 * `flexShrink` lets a long list of topics scroll inside the sheet, while the `minHeight` of
 * `backdropTarget` keeps a strip above it that can be tapped.
 */
const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  closing: { pointerEvents: 'none' },
  backdropTarget: { flex: 1, minHeight: Sizes.NAVIGATION_BAR_HEIGHT_FIXED },
  sheet: {
    flexShrink: 1,
    backgroundColor: Colors.white,
    borderTopLeftRadius: Sizes.CARD_RADIUS,
    borderTopRightRadius: Sizes.CARD_RADIUS,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.2)',
  },
  title: {
    paddingVertical: Space[5],
    textAlign: 'center',
    color: Colors.carbonGray700,
    borderBottomWidth: 1,
    borderBottomColor: Theme.borderLight,
  },
  footer: { backgroundColor: Colors.white },
})

interface Props {
  topics: StructuredChatTopic[]
  /** Fades the sheet out. The caller unmounts it after `ANIM_DURATION_DEFAULT`. */
  isClosing: boolean
  onClose: () => void
  /** Called with the code of a flow. */
  onSelect: (flowCode: string) => void
}

/** What the window of the `TopicsSheet` shows: a backdrop, the sheet with the topics, and the button that closes it. */
export const TopicsSheetContent = ({ topics, isClosing, onClose, onSelect }: Props) => {
  const { right, bottom, left } = useSafeAreaInsets()
  const duration = animationDuration(Animation.ANIM_DURATION_DEFAULT)
  // Both the start and the end of the sheet's movement: `y` goes from 20 to 0 on opening, and from
  // 0 back to 20 on closing.
  const hidden = { opacity: 0, y: RISE }
  const backdropFade = useTransition({ opacity: isClosing ? 0 : 1 }, duration, { opacity: 0 })
  const sheetRise = useTransition(isClosing ? hidden : { opacity: 1, y: 0 }, duration, hidden)
  // No buttons, because keyboards and screen readers have the one at the bottom.
  const closeOnTap = { onStartShouldSetResponder: () => true, onResponderRelease: onClose }
  // Later children are drawn over earlier ones, so the backdrop comes first. The footer is outside
  // the animated sheet and stays still, and it covers the sheet's lower edge while that is shifted
  // down.
  return (
    <View style={[styles.window, isClosing && styles.closing]}>
      <Animated.View style={[StyleSheet.absoluteFill, backdropFade]}>
        <FullscreenOverlay tint="dim" opacity={1} />
      </Animated.View>
      <View {...closeOnTap} style={styles.backdropTarget} />
      <Animated.View style={[styles.sheet, { paddingRight: right, paddingLeft: left }, sheetRise]}>
        <View {...closeOnTap}>
          <AppText type="h3" message={messages.structuredChatSelectTopic} style={styles.title} />
        </View>
        <ScrollView>
          <TopicsList topics={topics} handleOnTopicSelect={onSelect} />
        </ScrollView>
      </Animated.View>
      <View style={[styles.footer, { paddingBottom: bottom }]}>
        <TopicsSheetButton action="close" onPress={onClose} />
      </View>
    </View>
  )
}
