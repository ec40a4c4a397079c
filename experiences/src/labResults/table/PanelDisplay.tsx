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

interface ArrowProps extends ButtonFrameProps {
  icon: ReactElement
  /** Where the arrow is in the header row. */
  place: ViewStyle
}

/** A button in the header row that leads to the previous or the next page of columns. */
const Arrow = ({ place, ...button }: ArrowProps) => (
  <View role="cell" style={[styles.arrow, place]}>
    <IconButton appearance="minimal" intent="secondary" {...button} style={styles.arrowButton} />
  </View>
)

interface Props {
  panel: LabPanel
  fetchAttachment: FetchAttachment
  /** Opens the form in which staff correct a report that they have typed in. Without it, no column has an edit button. */
  onEdit?: (diagnosticReportId: string) => void
  /** "Male" or "Female", which decides about some reference ranges. Undefined until it is loaded. */
  sex?: string
}

/** The table of one panel, with a row for each analyte and a column for each collection. */
export const PanelDisplay = ({ panel, fetchAttachment, onEdit, sex }: Props) => {
  const { name, observationCodes, panelResults } = panel
  const { label: labelSize, isNarrow } = useCellSizes()
  const { pageIndex, columns, hasSeveralPages, previousButtonProps, nextButtonProps } = usePages(panelResults)
  return (
    <Table aria-label={name} style={[styles.table, isNarrow && styles.fullWidth]}>
      <TableRow style={styles.header}>
        <View style={[labelSize, styles.label]}>
          <TableCell
            role="columnheader"
            style={[styles.nameCell, hasSeveralPages && styles.besideArrow]}
            value={
              // With larger letters, "Hemoglobin" would no longer fit into the column on a phone.
              <TableText maxFontSizeMultiplier={1.7} style={styles.name}>
                {name}
              </TableText>
            }
          />
          {hasSeveralPages && (
            <Arrow
              {...previousButtonProps}
              labelMessage={messages.previous}
              icon={<ArrowLeftCircle />}
              place={styles.previousArrow}
            />
          )}
        </View>
        {columns.map((column, index) => (
          // With the page and the report in the key, no menu stays open when the files of another report take its place.
          <ColumnHeader
            key={`${pageIndex}-${index}-${column.diagnosticReportId}`}
            {...{ column, fetchAttachment, onEdit }}
          />
        ))}
        {hasSeveralPages && (
          <Arrow
            {...nextButtonProps}
            labelMessage={messages.next}
            icon={<ArrowRightCircle />}
            place={styles.nextArrow}
          />
        )}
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

const ARROW_WIDTH = 20

const styles = StyleSheet.create({
  // Not wider than its columns. The margin leaves room for the arrow at the right.
  table: { alignSelf: 'flex-start', alignItems: 'stretch', marginBottom: 24, marginRight: 2 * ARROW_WIDTH },
  // On a narrow window all tables scroll sideways together. One with few columns would soon be out of sight, so all get the
  // same width.
  fullWidth: { alignSelf: 'stretch' },
  // Above the rows below, over which the tooltips and menus of the header open.
  header: { zIndex: 1, backgroundColor: 'white' },
  label: { alignSelf: 'stretch' },
  name: { fontWeight: 'bold' },
  // In a panel without columns, the name is alone in this row, which then is only as high as the text.
  nameCell: { flexBasis: 'auto', minWidth: 0, justifyContent: 'flex-end' },
  besideArrow: { paddingRight: ARROW_WIDTH },
  // The arrows take no width from the cells, so the header stays aligned with the rows below.
  arrow: { position: 'absolute', bottom: 8, width: ARROW_WIDTH, alignItems: 'center', zIndex: 1 },
  // At the right edge of the cell with the panel's name, beside the first column.
  previousArrow: { right: 0 },
  // In the margin of the table, beside the last column.
  nextArrow: { right: -2 * ARROW_WIDTH },
  arrowButton: { paddingVertical: 0, paddingHorizontal: 0 },
})
