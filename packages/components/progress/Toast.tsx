import { CloseSymbol } from '@zelto/icons/handDrawn/CloseSymbol'
import { platformName } from '@zelto/platform/name'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { type ToastSlideProps, useToastSlide } from './useToastSlide'

/** Makes browsers announce the text. On phones the caller has to do that, by `useAnnounced`. */
const alertProps = platformName === 'web' ? ({ role: 'alert', 'aria-live': 'assertive' } as const) : undefined

const BACKGROUND_COLORS = {
  success: 'toastSuccessBackgroundColor',
  error: 'toastErrorBackgroundColor',
  info: 'toastInfoBackgroundColor',
} satisfies Record<string, keyof ThemeTokens>

const styles = StyleSheet.create({
  aboveAll: { zIndex: 99999999 },
  // With "fixed", the toast stays at the edge of the browser's window while the page scrolls.
  fixedToWindow: { position: (platformName === 'web' ? 'fixed' : 'absolute') as 'absolute' },
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  content: { flexShrink: 1 },
  closeButton: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
})

export interface ToastProps extends ToastSlideProps {
  isOpen: boolean
  /** Chooses the background colour. */
  notificationType?: keyof typeof BACKGROUND_COLORS
  /** The horizontal place of the toast, such as `left`. A `bottom` has no effect: see `slideEndPosition`. */
  positionValues?: ViewStyle
  /** Set by the app, which places the toast on a page: its `positionValues` include a `position`, such as "absolute". */
  isMobile?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const OpenToast = ({
  notificationType,
  isMobile: isInApp = false,
  positionValues,
  style,
  children,
  ...slide
}: Omit<ToastProps, 'isOpen'>) => {
  const theme = useTheme()
  const { bottom, close } = useToastSlide(slide)
  const backgroundColor = notificationType && theme[BACKGROUND_COLORS[notificationType]]
  return (
    <Animated.View style={[styles.aboveAll, !isInApp && styles.fixedToWindow, positionValues, { bottom }]}>
      <View
        style={[
          styles.box,
          {
            borderRadius: theme.toastBorderRadius,
            backgroundColor: backgroundColor ?? theme.toastDefaultBackgroundColor,
          },
          style,
        ]}
      >
        <View {...alertProps} style={styles.content}>
          {children}
        </View>
        <PressTarget
          accessibilityLabel={useMessageText(messages.close)}
          pressedOpacity={0.7}
          onPress={close}
          style={styles.closeButton}
        >
          <CloseSymbol style={{ color: notificationType ? '#fff' : theme.toastDefaultCloseColor }} />
        </PressTarget>
      </View>
    </Animated.View>
  )
}

/** A short notice with a close button, which slides in from below the edge. */
export const Toast = ({ isOpen, ...toast }: ToastProps) => isOpen && <OpenToast {...toast} />
