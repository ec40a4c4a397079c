/*
 * Lays out a modal as a scrolling area with a footer below it, whose button closes the modal. The
 * button only asks for the dismissal. The caller hears of it through `useDismissed`, the one path
 * for every way of closing, so `onDismiss` must not be called from the press as well.
 */
import { Button } from '@zelto/components/buttons/Button'
import { dismissModal, type ScreenProps, useDismissed } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { MAX_CONTENT_WIDTH, ScreenWidthProvider } from '../../components/layout/ScreenWidth'
import { useNavigationModal } from '../../navigation/screenTracking'

/**
 * The content and the button share `column`, which keeps their edges in line and stops both at the
 * same width on wide screens. The footer itself has no such limit, so its border and background
 * run across the whole modal.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  column: {
    width: '100%',
    maxWidth: MAX_CONTENT_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: Sizes.GUTTER_SIZE_LARGE,
  },
  content: { paddingVertical: Space[7] },
  footer: {
    flexShrink: 1,
    paddingVertical: Space[5],
    backgroundColor: Colors.white,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.carbonGray300,
  },
})

interface Props extends ScreenProps {
  /**
   * The text of the button, "Close" by default. Another label doesn't change what a press does.
   */
  primaryActionLabel?: MessageDescriptor
  /** Called when the modal has been dismissed, however it was closed. */
  onDismiss?: () => void
  children?: ReactNode
}

/** A modal without a top bar: any content, which scrolls, above a button that closes it. */
const InfoModal = ({ componentId, primaryActionLabel = messages.close, onDismiss, children }: Props) => {
  // Unlike in `BasicModal`, this can't be turned off by a prop.
  useNavigationModal(componentId)
  useDismissed(() => onDismiss?.())
  return (
    <>
      {/* With `tabIndex` the keyboard can scroll it. */}
      <ScrollView tabIndex={0} style={styles.scroll} contentContainerStyle={[styles.column, styles.content]}>
        <ScreenWidthProvider>{children}</ScreenWidthProvider>
      </ScrollView>
      <View style={styles.footer}>
        <View style={styles.column}>
          <Button
            size="medium"
            intent="secondary"
            width="wide"
            labelMessage={primaryActionLabel}
            onPress={() => void dismissModal(componentId)}
          />
        </View>
      </View>
    </>
  )
}
InfoModal.options = { topBar: { visible: false } }

export default InfoModal
