import { moveFocus } from '@zelto/platform/keyboardFocus'
import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { memo, useEffect, useRef } from 'react'
import { type View } from 'react-native'
import { type ActivityEntry } from './ActivityEntry'
import { ActivityEntryRow } from './ActivityEntryRow'
import { GlucoseEditReadingTypeButton, GlucoseMeasurementTimeEdit } from './GlucoseMeasurementTimeEdit'

interface Props {
  /** Its date: "2024-05-01". */
  day: string
  entryKey: string
  /** As it stands in the data. */
  entry: ActivityEntry
  corrected?: ActivityEntry
  isFirstInList: boolean
  isLastInList: boolean
  inline: boolean
  isEditable: boolean
  isEditorOpen: boolean
  openEditor: (entryKey: string) => void
  save: (entry: ActivityEntry, update: MeasurementTimeRequest) => Promise<void>
}

/** Isn't drawn again when others change, or when more days are loaded. */
export const EditableEntryRow = memo(
  ({
    day,
    entryKey,
    entry,
    corrected = entry,
    isEditable,
    isEditorOpen,
    openEditor,
    save,
    ...row
  }: Props) => {
    const segment = useRef<View>(null)
    const wasPressed = useRef(false)
    const open = () => {
      wasPressed.current = true
      openEditor(entryKey)
    }
    useEffect(() => {
      // The button that was pressed has gone, and the focus with it.
      if (isEditorOpen && wasPressed.current) moveFocus(segment.current)
      wasPressed.current = false
    }, [isEditorOpen])
    return (
      <ActivityEntryRow
        {...row}
        activity={corrected}
        glucoseEditComponent={
          isEditable &&
          (isEditorOpen ? (
            <GlucoseMeasurementTimeEdit
              ref={segment}
              activity={corrected}
              day={day}
              onPress={update => save(entry, update)}
            />
          ) : (
            <GlucoseEditReadingTypeButton activity={corrected} day={day} onPress={open} />
          ))
        }
      />
    )
  },
)
