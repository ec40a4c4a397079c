import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { onHardwareBack } from '@zelto/platform/backButton'
import { type ReactNode, useEffect } from 'react'
import { KeyboardAvoidingView, Modal, StyleSheet } from 'react-native'
import { useLatest } from '../hooks/useLatest'

const styles = StyleSheet.create({ fill: { flex: 1 } })

interface Props {
  isOpen: boolean
  /** Called when the person asks to close the window by the back button, or in a browser by Escape. */
  onClose?: () => void
  animationType?: 'none' | 'slide' | 'fade'
  /** Whether the screen below stays visible where the window draws nothing. */
  isTransparent?: boolean
  /** What screen readers in browsers call the window. */
  accessibilityLabel?: string
  children?: ReactNode
}

/** A window over the whole screen. The focus can't leave it until it closes, and then returns to where it was. */
export const ModalWindow = ({
  isOpen,
  onClose,
  animationType = 'none',
  isTransparent = false,
  accessibilityLabel,
  children,
}: Props) => {
  const latestClose = useLatest(onClose)
  // Phones report their back button by `onRequestClose`. Browsers only report Escape so, and have a back button of their
  // own.
  useEffect(() => {
    if (!isOpen) return undefined
    return onHardwareBack(() => {
      latestClose.current?.()
      return true
    })
  }, [isOpen, latestClose])
  return (
    <Modal
      visible={isOpen}
      onRequestClose={() => onClose?.()}
      animationType={shouldAnimate() ? animationType : 'none'}
      transparent={isTransparent}
      statusBarTranslucent
      // By default an iPhone that is held sideways turns the whole screen upright for the window.
      supportedOrientations={['portrait', 'landscape']}
      accessibilityLabel={accessibilityLabel}
    >
      {/* Screens make room for the keyboard themselves, but this window isn't part of any screen. */}
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </Modal>
  )
}
