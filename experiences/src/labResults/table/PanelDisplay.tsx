import { type ButtonFrameProps } from '@zelto/components/buttons/ButtonFrame'
import { IconButton } from '@zelto/components/buttons/IconButton'
import { Table, TableCell, TableRow } from '@zelto/components/content/Table'
import { ArrowLeftCircle, ArrowRightCircle } from '@zelto/icons/svgIconsIndex'
import { messages } from '@zelto/translations/messages'
import { type ReactElement } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { type FetchAttachment } from '../attachments'
import { type LabPanel } from '../model/LabPanel'
import { useCellSizes } from './CellSizes'
import { ColumnHeader } from './ColumnHeader'
import { NoResultsRow } from './NoResultsRow'
import { PanelRow } from './PanelRow'
import { TableText } from './tableText'
import { usePages } from './usePages'

const ARROW_WIDTH = 20

const styles = StyleSheet.create({
  // As wide as its columns.
  table: { alignSelf: 'flex-start', alignItems: 'stretch', marginBottom: 24, marginRight: 2 * ARROW_WIDTH },
  // All tables scroll sideways together. One that is narrower than the others would soon be out of sight.
  fullWidth: { alignSelf: 'stretch' },
  // Above the rows, over which tooltips and menus open.
  header: { zIndex: 1, backgroundColor: 'white' },
  label: { alignSelf: 'stretch' },
  name: { fontWeight: 'bold' },
  // A panel without columns has only its name in this row, which is as high as the text then.
  nameCell: { flexBasis: 'auto', minWidth: 0, justifyContent: 'flex-end' },
  besideArrow: { paddingRight: ARROW_WIDTH },
  arrow: { position: 'absolute', bottom: 8, width: ARROW_WIDTH, alignItems: 'center', zIndex: 1 },
  previous: { right: 0 },
  next: { right: -2 * ARROW_WIDTH },
  button: { paddingVertical: 0, paddingHorizontal: 0 },
})

interface Props {
  panel: LabPanel
  fetchAttachment: FetchAttachment
  /** Staff want to correct a report that was typed in. Gets its id. */
  onEdit?: (diagnosticReportId: string) => void
  sex?: string
}

/** The results of one panel: a row for each analyte, and a column for each collection. */
export const PanelDisplay = ({ panel, fetchAttachment, onEdit, sex }: Props) => {
  const { name, observationCodes, panelResults } = panel
  const sizes = useCellSizes()
  const { page, columns, hasArrows, previous, next } = usePages(panelResults)
  const arrow = (place: ViewStyle, button: ButtonFrameProps & { icon: ReactElement }) =>
    hasArrows && (
      <View role="cell" style={[styles.arrow, place]}>
        <IconButton appearance="minimal" intent="secondary" {...button} style={styles.button} />
      </View>
    )
  return (
    <Table aria-label={name} style={[styles.table, sizes.isNarrow && styles.fullWidth]}>
      <TableRow style={styles.header}>
        <View style={[sizes.label, styles.label]}>
          <TableCell
            role="columnheader"
            style={[styles.nameCell, hasArrows && styles.besideArrow]}
            value={
              // "Hemoglobin" has to fit a phone.
              <TableText maxFontSizeMultiplier={1.7} style={styles.name}>
                {name}
              </TableText>
            }
          />
          {arrow(styles.previous, {
            ...previous,
            labelMessage: messages.previous,
            icon: <ArrowLeftCircle />,
          })}
        </View>
        {columns.map((column, index) => (
          <ColumnHeader key={`${page}-${index}`} {...{ column, fetchAttachment, onEdit }} />
        ))}
        {arrow(styles.next, { ...next, labelMessage: messages.next, icon: <ArrowRightCircle /> })}
      </TableRow>
      {columns.length ? (
        observationCodes.map((spec, index) => (
          <PanelRow key={spec.codes[0]} {...{ spec, columns, sex }} isShaded={index % 2 === 0} />
        ))
      ) : (
        <NoResultsRow />
      )}
    </Table>
  )
}
