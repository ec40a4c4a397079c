import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { useTheme } from '@zelto/components/styled'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CloseIcon } from '@zelto/icons/svgIcons'
import { animationDuration } from '@zelto/platform/animationDuration'
import { useTransition } from '@zelto/platform/transition'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode, type Ref } from 'react'
import { Animated, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native'

export const SCREEN_FADE_MS = 550
const MAX_WIDTH = 600

const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 16,
    width: '100%',
    maxWidth: MAX_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingBottom: 18,
  },
  centred: { justifyContent: 'center', paddingTop: 18 },
  // Its icon stands 20 from the top and the left.
  close: { position: 'absolute', zIndex: 1, top: 8, left: 8, padding: 12, borderRadius: 22 },
  bar: { borderTopWidth: 2 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    width: '100%',
    maxWidth: MAX_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  // Two share a line, unless their labels are too long for it.
  button: { flexGrow: 1, minWidth: '30%', minHeight: 44 },
})

const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <PressTarget
    aria-label={useMessageText(messages.close)}
    pressedOpacity={0.5}
    onPress={onPress}
    style={[styles.close, { backgroundColor: useTheme().defaultBackground }]}
  >
    <CloseIcon width={20} height={20} />
  </PressTarget>
)

/** One of one or two buttons in a `BottomBar`. */
export const BottomButton = (button: ButtonProps) => (
  <Button intent="secondary" width="narrow" {...button} style={styles.button} />
)

export const BottomBar = ({ children }: { children: ReactNode }) => (
  <View style={[styles.bar, { borderTopColor: useTheme().dividerColor }]}>
    <View style={styles.buttons}>{children}</View>
  </View>
)

/** What stands between the close button and the bar. */
export const MeterColumn = ({
  isCentred = false,
  ...scroller
}: ScrollViewProps & { isCentred?: boolean; ref?: Ref<ScrollView> }) => (
  <ScrollView
    {...scroller}
    style={styles.screen}
    contentContainerStyle={[styles.column, isCentred && styles.centred]}
  />
)

interface Props {
  /** Without it there is no close button. */
  onClose?: () => void
  children: ReactNode
}

/** A full screen about the blood meter, which fades in. */
export const MeterScreen = ({ onClose, children }: Props) => {
  const fade = useTransition({ opacity: 1 }, animationDuration(SCREEN_FADE_MS), { opacity: 0 })
  return (
    <Animated.View style={[styles.screen, fade]}>
      {onClose && <CloseButton onPress={onClose} />}
      {children}
    </Animated.View>
  )
}
