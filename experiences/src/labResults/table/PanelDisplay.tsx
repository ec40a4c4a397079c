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
  // As wide as the widest of them, or it would be out of sight while that one is scrolled.
  scrolling: { alignSelf: 'stretch' },
  // Above the rows, over which tooltips and menus open.
  header: { zIndex: 1, backgroundColor: 'white' },
  label: { alignSelf: 'stretch' },
  name: { fontWeight: 'bold' },
  // Where no column heads stand beside it, its text gives the row its height.
  nameCell: { flexBasis: 'auto', minWidth: 0, justifyContent: 'flex-end' },
  besideArrow: { paddingRight: ARROW_WIDTH },
  arrow: { position: 'absolute', bottom: 8, width: ARROW_WIDTH, alignItems: 'center', zIndex: 1 },
  back: { right: 0 },
  on: { right: -2 * ARROW_WIDTH },
  button: { paddingVertical: 0, paddingHorizontal: 0 },
})

interface Props {
  panel: LabPanel
  fetchAttachment: FetchAttachment
  /** Gets the id of a report that staff typed in. */
  onEdit?: (diagnosticReportId: string) => void
  sex?: string
}

/** The results of one panel: a row for each analyte, and a column for each collection. */
export const PanelDisplay = ({ panel, fetchAttachment, onEdit, sex }: Props) => {
  const { name, observationCodes, panelResults } = panel
  const sizes = useCellSizes()
  const { page, columns, hasArrows, back, on } = usePages(panelResults)
  const arrow = (place: ViewStyle, button: ButtonFrameProps & { icon: ReactElement }) =>
    hasArrows && (
      <View role="cell" style={[styles.arrow, place]}>
        <IconButton appearance="minimal" intent="secondary" {...button} style={styles.button} />
      </View>
    )
  return (
    <Table aria-label={name} style={[styles.table, sizes.isNarrow && styles.scrolling]}>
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
          {arrow(styles.back, { ...back, labelMessage: messages.previous, icon: <ArrowLeftCircle /> })}
        </View>
        {columns.map((column, index) => (
          <ColumnHeader
            key={`${page}-${index}`}
            {...{ column, fetchAttachment }}
            onEdit={onEdit && (() => onEdit(column.diagnosticReportId ?? ''))}
          />
        ))}
        {arrow(styles.on, { ...on, labelMessage: messages.next, icon: <ArrowRightCircle /> })}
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
