import { TableCell } from '@zelto/components/content/Table'
import { useTheme } from '@zelto/components/styled'
import { EditClipboard } from '@zelto/icons/svgIconsIndex'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type FetchAttachment } from '../attachments'
import { formatCollectionDay } from '../model/collectionDay'
import { type PanelResult } from '../model/LabPanel'
import { useCellSizes } from './CellSizes'
import { HeaderDisplay } from './HeaderDisplay'
import { TableText } from './tableText'
import { TooltipArea } from './TooltipArea'

interface Props {
  column: PanelResult
  fetchAttachment: FetchAttachment
  /** Opens the form in which staff correct a report that they have typed in. Without it, no column has an edit button. */
  onEdit?: (diagnosticReportId: string) => void
}

/** The header of a column: who ordered the tests, with a link to the laboratory's files, and the day of the collection. */
export const ColumnHeader = ({ column, fetchAttachment, onEdit }: Props) => {
  const { textTableCellLinkColor, textTableCellDateTimeColor } = useTheme()
  /** The menu with the attachments. `HeaderDisplay` opens it, and `TooltipArea` closes it when staff leave the header. */
  const [isMenuOpen, setMenuOpen] = useState(false)
  const { diagnosticReportId, collectionDate, transcribed, zeltoOrdered, attachments } = column
  const day = formatCollectionDay(collectionDate, { isTranscribed: transcribed })
  const edit = transcribed && diagnosticReportId && onEdit ? () => onEdit(diagnosticReportId) : undefined

  return (
    <TableCell
      role="columnheader"
      style={[useCellSizes().column, styles.cell, isMenuOpen && styles.cellWithMenu]}
      value={
        <View>
          {edit && (
            // Screen readers read out which report the button edits: "03/14/2026 report".
            <PressTarget accessibilityLabel={`${day} report`} onPress={edit} style={styles.editButton}>
              <EditClipboard width={16} height={16} viewBox="0 0 17 17" color={textTableCellLinkColor} />
            </PressTarget>
          )}
          <TooltipArea
            transcribed={transcribed}
            hasAttachments={!!attachments?.length}
            isMenuOpen={isMenuOpen}
            closeMenu={() => setMenuOpen(false)}
          >
            <HeaderDisplay {...{ attachments, fetchAttachment, zeltoOrdered, isMenuOpen, setMenuOpen }} />
            <TableText
              // A larger target for the mouse. Keyboards and screen readers use the edit button above.
              onPress={edit}
              style={[styles.date, { color: textTableCellDateTimeColor }, edit && styles.editableDate]}
            >
              {day}
            </TableText>
          </TooltipArea>
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  cell: { minHeight: 70, justifyContent: 'flex-end' },
  // The open menu reaches over the headers of the next columns.
  cellWithMenu: { zIndex: 1 },
  // The padding makes the button easier to hit, and the negative margin keeps the icon in its place.
  editButton: { alignSelf: 'flex-start', padding: 4, margin: -4, marginBottom: 0 },
  date: { fontSize: 12, fontWeight: 'bold' },
  editableDate: { textDecorationLine: 'underline' },
})
