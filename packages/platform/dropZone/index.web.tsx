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

/** Files can be dropped onto its content, and pressing it opens the file chooser. */
export const DropZone = ({ accept, label, onSetFiles, children }: DropZoneProps) => {
  const [isFocusShown, setFocusShown] = useState(false)
  const takeFiles = ({ target }: ChangeEvent<HTMLInputElement>) => {
    // The browser limits only what is chosen to these endings, not what is dropped.
    const files = [...target.files!].filter(({ name }) =>
      accept.some(ending => name.toLowerCase().endsWith(ending.toLowerCase())),
    )
    // So that the same file can be chosen again.
    target.value = ''
    if (files.length) onSetFiles(files)
  }
  return (
    <View style={isFocusShown && FOCUS_RING}>
      {children}
      {/* A file field does all of this by itself, so an invisible one lies over the content. */}
      <input
        type="file"
        multiple
        accept={accept.join()}
        aria-label={label}
        onChange={takeFiles}
        onFocus={() => setFocusShown(isKeyboardFocusShown())}
        onBlur={() => setFocusShown(false)}
        style={OVER_CONTENT}
      />
    </View>
  )
}
