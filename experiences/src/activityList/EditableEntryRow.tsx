import { moveFocus } from '@zelto/platform/keyboardFocus'
import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { memo, useEffect, useRef } from 'react'
import { type View } from 'react-native'
import { type ActivityEntry } from './ActivityEntry'
import { ActivityEntryRow } from './ActivityEntryRow'
import { GlucoseEditReadingTypeButton } from './GlucoseEditReadingTypeButton'
import { GlucoseMeasurementTimeEdit } from './GlucoseMeasurementTimeEdit'

/** What stands below a glucose reading: nothing, the button that opens the editor, or the editor itself. */
export type EditorState = 'none' | 'closed' | 'open'

interface Props {
  /** The date of the entry: "2024-05-01". */
  day: string
  entryKey: string
  /** The entry as it was loaded, for `saveCorrection`. */
  loadedEntry: ActivityEntry
  /** The same entry as the patient sees it, with the measurement time that they have corrected since then. */
  shownEntry: ActivityEntry
  isFirstInList: boolean
  isLastInList: boolean
  inline: boolean
  editorState: EditorState
  openEditor: (entryKey: string) => void
  /** Saves another measurement time. Rejects if that fails. */
  saveCorrection: (loadedEntry: ActivityEntry, update: MeasurementTimeRequest) => Promise<void>
}

/**
 * A row of the activity list, with an editor for the measurement time. `ActivityEntryRow` shows the editor only for glucose
 * readings. The list renders often, so the component is memoized: pass no objects or functions that are created in each render.
 */
export const EditableEntryRow = memo((props: Props) => {
  const { day, entryKey, loadedEntry, shownEntry, isFirstInList, isLastInList, inline } = props
  const { editorState, openEditor, saveCorrection } = props

  // The editor replaces the button that opens it, so it gets the focus that the button had.
  const editorView = useRef<View>(null)
  const wasOpenedHere = useRef(false)
  const isEditorOpen = editorState === 'open'
  useEffect(() => {
    if (isEditorOpen && wasOpenedHere.current) moveFocus(editorView.current)
    wasOpenedHere.current = false
  }, [isEditorOpen])

  const editor = isEditorOpen ? (
    <GlucoseMeasurementTimeEdit
      ref={editorView}
      activity={shownEntry}
      day={day}
      onPress={update => saveCorrection(loadedEntry, update)}
    />
  ) : (
    <GlucoseEditReadingTypeButton
      activity={shownEntry}
      day={day}
      onPress={() => {
        wasOpenedHere.current = true
        openEditor(entryKey)
      }}
    />
  )
  return (
    <ActivityEntryRow
      activity={shownEntry}
      isFirstInList={isFirstInList}
      isLastInList={isLastInList}
      inline={inline}
      glucoseEditComponent={editorState !== 'none' && editor}
    />
  )
})
