import { hasMotion } from '@zelto/platform/animationDuration/hasMotion'
import { onHardwareBack } from '@zelto/platform/backButton'
import { type ReactNode, useEffect } from 'react'
import { KeyboardAvoidingView, Modal, StyleSheet } from 'react-native'
import { useLatest } from '../hooks/useLatest'

const styles = StyleSheet.create({ fill: { flex: 1 } })

interface Props {
  isOpen: boolean
  /** The person asks to close it: by the back button, or in a browser by Escape. */
  onClose?: () => void
  animationType?: 'none' | 'slide' | 'fade'
  /** Lets the screen below show through. */
  isTransparent?: boolean
  /** What screen readers in browsers call the window. */
  accessibilityLabel?: string
  children?: ReactNode
}

/** A window over the whole screen. The focus stays in it, and then returns to where it was. */
export const ModalWindow = ({
  isOpen,
  onClose,
  animationType = 'none',
  isTransparent = false,
  accessibilityLabel,
  children,
}: Props) => {
  const latestClose = useLatest(onClose)
  // On phones the system itself calls `onRequestClose` for the back button. In a browser only Escape does.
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
      animationType={hasMotion() ? animationType : 'none'}
      transparent={isTransparent}
      statusBarTranslucent
      // Without it an iPhone turns upright for the window.
      supportedOrientations={['portrait', 'landscape']}
      accessibilityLabel={accessibilityLabel}
    >
      {/* No screen makes room for the keyboard here: a window of its own lies above them all. */}
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </Modal>
  )
}
