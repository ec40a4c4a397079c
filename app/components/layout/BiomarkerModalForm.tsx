import { Button } from '@zelto/components/buttons/Button'
import { hideKeyboard, keyboardAvoidViewBehavior } from '@zelto/platform/keyboard'
import { platformName } from '@zelto/platform/name'
import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { type ReactNode, type Ref, useState } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { withHapticFeedback } from '../buttons/withHapticFeedback'
import ActionBar, { MAX_ACTION_SCALE } from './ActionBar'
import { leastContentHeight } from './leastContentHeight'
import { MAX_CONTENT_WIDTH } from './ScreenWidth'

const SaveButton = withHapticFeedback('impactMedium')(Button)

const LEAST_TABLET_HEIGHT = 600

const styles = StyleSheet.create({
  available: { flex: 1 },
  form: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: MAX_CONTENT_WIDTH,
    alignSelf: 'center',
    gap: Space[7],
    paddingHorizontal: Sizes.GUTTER_SIZE_LARGE,
    paddingVertical: Space[7],
  },
  // With large letters and an open keyboard, the note below the first field would be out of view otherwise.
  lowContent: { gap: Space[4], paddingVertical: Space[3] },
  pinned: { marginTop: 'auto' },
})

/**
 * Ignores further presses on "Save" while the form is being submitted. After a success the form is about to close, so it ignores
 * them from then on, too.
 */
const useSingleSubmit = (submit: () => Promise<boolean>) => {
  const [isSubmitting, setSubmitting] = useState(false)
  const submitOnce = async () => {
    if (isSubmitting) return
    setSubmitting(true)
    hideKeyboard()
    let isClosing = false
    try {
      isClosing = await submit()
    } finally {
      if (!isClosing) setSubmitting(false)
    }
  }
  return { isSubmitting, submitOnce }
}

interface Props {
  /**
   * Saves what was typed. Resolves to whether that has worked and the form is closing. If it fails, `onSubmit` itself has to tell
   * the person: the form only lets them press "Save" again.
   */
  onSubmit: () => Promise<boolean>
  onCancel: () => void
  primaryCtaMessage?: MessageDescriptor
  scrollViewRef?: Ref<ScrollView>
  /** Shown below the fields, at the bottom of the form if they don't fill it. */
  pinnedBottomContent?: ReactNode
  children: ReactNode
}

/** The form for a reading, in a modal: fields that scroll, and below them a bar with "Cancel" and "Save". */
const BiomarkerModalForm = ({
  onSubmit,
  onCancel,
  primaryCtaMessage = messages.save,
  scrollViewRef,
  pinnedBottomContent,
  children,
}: Props) => {
  const window = useWindowDimensions()
  const isLow = useIsLowWindow()
  const { top } = useSafeAreaInsets()
  const { isSubmitting, submitOnce } = useSingleSubmit(onSubmit)
  const actionBar = (
    <ActionBar onCancel={onCancel}>
      <SaveButton
        intent="secondary"
        size="medium"
        labelMessage={primaryCtaMessage}
        maxFontSizeMultiplier={MAX_ACTION_SCALE}
        testID={tID('save-button')}
        // In a browser, a disabled button would lose the keyboard focus.
        disabled={isSubmitting && platformName !== 'web'}
        onPress={() => void submitOnce()}
      />
    </ActionBar>
  )
  // Inside the `KeyboardAvoidingView`, the bar stays above the keyboard. On a phone in landscape there is only room for the fields,
  // so the bar is outside of that view, and the keyboard covers it.
  const hasRoomForBar = window.height > window.width || window.height >= LEAST_TABLET_HEIGHT
  return (
    <View style={styles.form}>
      <KeyboardAvoidingView
        behavior={keyboardAvoidViewBehavior()}
        keyboardVerticalOffset={top}
        style={styles.available}
      >
        <ScrollView
          ref={scrollViewRef}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[
            styles.content,
            isLow && styles.lowContent,
            { minHeight: leastContentHeight(window) },
          ]}
        >
          {children}
          {pinnedBottomContent && <View style={styles.pinned}>{pinnedBottomContent}</View>}
        </ScrollView>
        {hasRoomForBar && actionBar}
      </KeyboardAvoidingView>
      {!hasRoomForBar && actionBar}
    </View>
  )
}

export default BiomarkerModalForm
