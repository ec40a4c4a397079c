import { useTheme } from '@zelto/components/styled'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CloseIcon } from '@zelto/icons/svgIcons'
import { animationDuration } from '@zelto/platform/animationDuration'
import { useTransition } from '@zelto/platform/transition'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode, type Ref } from 'react'
import { Animated, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native'

export const SCREEN_FADE_MS = 550

const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingBottom: 18,
  },
  centred: { justifyContent: 'center', paddingTop: 18 },
  // Together with the padding, the icon is 20 away from the top and the left edge.
  close: { position: 'absolute', zIndex: 1, top: 8, left: 8, padding: 12, borderRadius: 22 },
})

const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <PressTarget
    aria-label={useMessageText(messages.close)}
    pressedOpacity={0.5}
    onPress={onPress}
    style={[styles.close, { backgroundColor: useTheme().pageBackground }]}
  >
    <CloseIcon width={20} height={20} />
  </PressTarget>
)

/**
 * The scrolling column between the close button and the buttons at the bottom. With `tabIndex`, the keyboard can scroll it,
 * too.
 */
export const InnerContainer = ({
  isCentred = false,
  ...scroller
}: ScrollViewProps & { isCentred?: boolean; ref?: Ref<ScrollView> }) => (
  <ScrollView
    {...scroller}
    tabIndex={0}
    style={styles.screen}
    contentContainerStyle={[styles.column, isCentred && styles.centred]}
  />
)

interface Props {
  /** Without it there is no close button. */
  onClose?: () => void
  children: ReactNode
}

/** The frame of all screens about the blood meter. It fades in, and fills the whole screen. */
export const MeterScreen = ({ onClose, children }: Props) => {
  const fade = useTransition({ opacity: 1 }, animationDuration(SCREEN_FADE_MS), { opacity: 0 })
  return (
    <Animated.View style={[styles.screen, { backgroundColor: useTheme().pageBackground }, fade]}>
      {onClose && <CloseButton onPress={onClose} />}
      {children}
    </Animated.View>
  )
}
