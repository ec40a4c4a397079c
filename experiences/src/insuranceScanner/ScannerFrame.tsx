import { moveFocus } from '@zelto/platform/keyboardFocus'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { scrollToPageTop } from '@zelto/platform/scrollIntoView'
import { type ReactNode, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { isPhoneBrowser } from '../insurance/isPhoneBrowser'
import { type Stage } from './Stage'

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    gap: 24,
    width: isPhoneBrowser ? '100%' : 425,
    maxWidth: '100%',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})

/**
 * Contains the current screen. Each screen scrolls the page to its top. From the second one on, screen readers begin to read
 * there.
 */
export const ScannerFrame = ({ stage, children }: { stage: Stage; children: ReactNode }) => {
  const view = useRef<View>(null)
  const focusedStage = useRef(stage)
  useEffect(() => {
    scrollToPageTop()
    // The first screen appears together with the website's page, which decides where the focus is.
    if (focusedStage.current === stage) return
    focusedStage.current = stage
    moveFocus(view.current)
  }, [stage])
  return (
    <View ref={view} tabIndex={-1} style={styles.frame}>
      {children}
      {/* The second press of a double press must not hit a button of the new screen. */}
      <DoublePressShield key={stage} />
    </View>
  )
}
