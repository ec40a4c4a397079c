import { TableCell } from '@zelto/components/content/Table'
import { useTheme } from '@zelto/components/styled'
import { EditClipboard } from '@zelto/icons/svgIconsIndex'
import { hoverEvents } from '@zelto/platform/hover'
import { focusEvents, isKeyboardFocusShown } from '@zelto/platform/keyboardFocus'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type FetchAttachment } from '../attachments'
import { collectionDay } from '../model/collectionDay'
import { type PanelResult } from '../model/LabPanel'
import { useCellSizes } from './CellSizes'
import { DisplayPopover, originText } from './DisplayPopover'
import { HeaderDisplay } from './HeaderDisplay'
import { TableText } from './tableText'

const styles = StyleSheet.create({
  cell: { minHeight: 70, justifyContent: 'flex-end' },
  // Its menu covers the heads beside it.
  withMenu: { zIndex: 1 },
  // Larger for the finger than for the eye.
  edit: { alignSelf: 'flex-start', padding: 4, margin: -4, marginBottom: 0 },
  date: { fontSize: 12, fontWeight: 'bold' },
  editable: { textDecorationLine: 'underline' },
})

interface Props {
  column: PanelResult
  fetchAttachment: FetchAttachment
  /** Staff want to correct a report that was typed in. Gets its id. */
  onEdit?: (diagnosticReportId: string) => void
}

export const ColumnHeader = ({ column, fetchAttachment, onEdit }: Props) => {
  const { textTableCellLinkColor, textTableCellDateTimeColor } = useTheme()
  const [hasTooltip, setTooltip] = useState(false)
  const [isMenuOpen, setMenuOpen] = useState(false)
  const { diagnosticReportId, collectionDate, transcribed, zeltoOrdered, attachments } = column
  const day = collectionDay(collectionDate, { isTranscribed: transcribed })
  const edit = transcribed && diagnosticReportId && onEdit ? () => onEdit(diagnosticReportId) : undefined
  return (
    <TableCell
      role="columnheader"
      style={[useCellSizes().column, styles.cell, isMenuOpen && styles.withMenu]}
      value={
        <View>
          {edit && (
            <PressTarget accessibilityLabel={`${day} report`} onPress={edit} style={styles.edit}>
              <EditClipboard width={16} height={16} viewBox="0 0 17 17" color={textTableCellLinkColor} />
            </PressTarget>
          )}
          <View
            role="group"
            aria-label={originText(transcribed)}
            // With attachments there is a link or a button in it that takes the focus.
            tabIndex={attachments?.length ? undefined : 0}
            {...hoverEvents(isOver => {
              setTooltip(isOver)
              if (isOver) setMenuOpen(false)
            })}
            {...focusEvents(isWithin => {
              // Whoever comes back from a file that they have clicked on finds the focus here, but wants to see the values.
              setTooltip(isWithin && (!attachments?.length || isKeyboardFocusShown()))
              if (!isWithin) setMenuOpen(false)
            })}
          >
            <HeaderDisplay {...{ attachments, fetchAttachment, zeltoOrdered, isMenuOpen, setMenuOpen }} />
            <TableText
              // For the mouse. By keyboard the button above does the same.
              onPress={edit}
              style={[styles.date, { color: textTableCellDateTimeColor }, edit && styles.editable]}
            >
              {day}
            </TableText>
            {hasTooltip && !isMenuOpen && <DisplayPopover transcribed={transcribed} />}
          </View>
        </View>
      }
    />
  )
}
