import { CloseSymbol } from '@zelto/icons/handDrawn/CloseSymbol'
import { animationDuration } from '@zelto/platform/animationDuration'
import { platformName } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'

/** Browsers tell what it says by themselves. On phones whoever shows it calls `useAnnounced`. */
const announced = platformName === 'web' ? ({ role: 'alert', 'aria-live': 'assertive' } as const) : undefined

const KINDS = { success: 'Success', error: 'Error', info: 'Info' } as const

const styles = StyleSheet.create({
  above: { zIndex: 99999999 },
  // In a browser it stays where it is while the page scrolls.
  place: { position: (platformName === 'web' ? 'fixed' : 'absolute') as 'absolute' },
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  content: { flexShrink: 1 },
  close: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
})

export interface ToastProps {
  isOpen: boolean
  /** Called once the toast has slid out, by its close button or because its time is over. */
  handleClose: (result: Animated.EndResult) => void
  notificationType?: keyof typeof KINDS
  /** How long it stays, in milliseconds. Without it, until it is closed. */
  timeoutDuration?: number
  /** It slides in from this far below the edge. */
  height: number
  /** How far it then stands above the edge. */
  slideEndPosition: number
  animationDuration?: number
  /** `positionValues` alone says where it is. */
  isMobile?: boolean
  positionValues?: ViewStyle
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const OpenToast = ({
  handleClose,
  notificationType,
  timeoutDuration,
  height,
  slideEndPosition,
  animationDuration: slideMs = 1000,
  isMobile = false,
  positionValues,
  style,
  children,
}: Omit<ToastProps, 'isOpen'>) => {
  const theme = useTheme()
  const [isClosing, setClosing] = useState(false)
  const [bottom] = useState(() => new Animated.Value(-height))
  const onClosed = useEffectEvent(handleClose)
  useEffect(() => {
    const slide = Animated.timing(bottom, {
      toValue: isClosing ? -height : slideEndPosition,
      duration: animationDuration(slideMs),
      useNativeDriver: false,
    })
    slide.start(result => isClosing && result.finished && onClosed(result))
    return () => slide.stop()
  }, [bottom, isClosing, height, slideEndPosition, slideMs])
  useEffect(() => {
    if (!timeoutDuration) return undefined
    const timer = setTimeout(() => setClosing(true), timeoutDuration)
    return () => clearTimeout(timer)
  }, [timeoutDuration])

  const kind = notificationType && KINDS[notificationType]
  return (
    <Animated.View style={[styles.above, !isMobile && styles.place, positionValues, { bottom }]}>
      <View
        style={[
          styles.box,
          {
            borderRadius: theme.toastBorderRadius,
            backgroundColor: theme[`toast${kind ?? 'Default'}BackgroundColor`],
          },
          style,
        ]}
      >
        <View {...announced} style={styles.content}>
          {children}
        </View>
        <PressTarget
          accessibilityLabel={useMessageText(messages.close)}
          pressedOpacity={0.7}
          onPress={() => setClosing(true)}
          style={styles.close}
        >
          <CloseSymbol style={{ color: notificationType ? '#fff' : theme.toastDefaultCloseColor }} />
        </PressTarget>
      </View>
    </Animated.View>
  )
}

/** A notice that slides up from below the edge and goes again. */
export const Toast = ({ isOpen, ...toast }: ToastProps) => isOpen && <OpenToast {...toast} />
