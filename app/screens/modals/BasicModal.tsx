import { mergeOptions, type Options, type ScreenProps, useDismissed } from '@zelto/platform/navigation'
import { type ReactNode, useLayoutEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useNavigationModal } from '../../navigation/screenTracking'
import { closeButton } from './closeButton'

const styles = StyleSheet.create({ content: { flexGrow: 1 } })

const optionsWith = (title: string): Options => ({
  topBar: { visible: true, title: { text: title }, leftButtons: [closeButton('dismiss.modal.button')] },
})

interface Props extends ScreenProps {
  titleText?: string
  /** Called when the modal has been dismissed, however it was closed. */
  onCloseModal?: () => void
  /** Whether the modal tells the router that it is on show. */
  useNavigationModalHook?: boolean
  children?: ReactNode
}

/** A modal with a title and a "Close" button around any content. Other modals use it as their frame. */
const BasicModal = ({
  componentId,
  titleText = '',
  onCloseModal,
  useNavigationModalHook = true,
  children,
}: Props) => {
  useNavigationModal(componentId, { isEnabled: useNavigationModalHook })
  useDismissed(() => onCloseModal?.())
  useLayoutEffect(() => mergeOptions(componentId, optionsWith(titleText)), [componentId, titleText])
  // With `tabIndex` the keyboard can scroll it.
  return (
    <ScrollView
      tabIndex={0}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  )
}
BasicModal.options = optionsWith('')

export default BasicModal
