import { type ChangeEvent, type CSSProperties, useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { isKeyboardFocusShown } from '../keyboardFocus'
import type { DropZoneProps } from './types'

const FOCUS_RING: ViewStyle = {
  outlineStyle: 'solid',
  outlineWidth: 2,
  outlineOffset: 2,
  outlineColor: '#226EAD',
}

const OVER_CONTENT: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  opacity: 0,
  cursor: 'pointer',
}

/** Makes its children an area onto which files can be dropped. Pressing it opens the browser's file chooser. */
export const DropZone = ({ accept, label, onSetFiles, children }: DropZoneProps) => {
  const [isFocusShown, setFocusShown] = useState(false)
  const handleFiles = ({ target }: ChangeEvent<HTMLInputElement>) => {
    // The browser itself only checks the endings of chosen files, not of dropped ones.
    const files = [...target.files!].filter(({ name }) =>
      accept.some(ending => name.toLowerCase().endsWith(ending.toLowerCase())),
    )
    // The browser would otherwise report no change when the same file is chosen again.
    target.value = ''
    if (files.length) onSetFiles(files)
  }
  return (
    <View style={isFocusShown && FOCUS_RING}>
      {children}
      {/* An invisible file field covers the children: it handles dropped files, presses and the keyboard by itself. */}
      <input
        type="file"
        multiple
        accept={accept.join()}
        aria-label={label}
        onChange={handleFiles}
        onFocus={() => setFocusShown(isKeyboardFocusShown())}
        onBlur={() => setFocusShown(false)}
        style={OVER_CONTENT}
      />
    </View>
  )
}
