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

/** Shows, and has read, each screen from its beginning. */
export const ScannerFrame = ({ stage, children }: { stage: Stage; children: ReactNode }) => {
  const view = useRef<View>(null)
  const shown = useRef(stage)
  useEffect(() => {
    scrollToPageTop()
    if (shown.current === stage) return
    shown.current = stage
    // The focus was on a button of the screen before.
    moveFocus(view.current)
  }, [stage])
  return (
    <View ref={view} tabIndex={-1} style={styles.frame}>
      {children}
      {/* The new screen has just come under the finger. */}
      <DoublePressShield key={stage} />
    </View>
  )
}
