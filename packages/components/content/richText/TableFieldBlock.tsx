import { type TableBlock } from '@zelto/wire/content'
import { ScrollView, StyleSheet, type TextStyle, useWindowDimensions } from 'react-native'
import { useTheme } from '../../styled'
import { BodySpacedSmall } from '../../text/textFamily'
import { Table, TableCell, TableRow } from '../Table'

/** Narrow enough for a phone to show the name of a food beside two of its figures, without scrolling. */
const MIN_COLUMN_WIDTH = 110
const MAX_COLUMN_WIDTH = 250

/** The width of an average bold letter, with the phone's normal font size. */
const LETTER_WIDTH = 8

const lengthOfLongestWord = (texts: string[]) =>
  Math.max(...texts.flatMap(text => text.split(/\s+/)).map(word => word.length))

/** A table in an article. Its columns share the width of the page. If they need more, the table scrolls sideways. */
export const TableFieldBlock = ({ value }: { value: TableBlock }) => {
  const { strongBaseFontWeight, tableCellPaddingLeft, tableCellPaddingRight } = useTheme()
  const { fontScale } = useWindowDimensions()
  const headerStyle = { fontWeight: strongBaseFontWeight } as TextStyle
  const rows = value.table?.rows
  if (!rows?.length) return null

  const columnCount = Math.max(...rows.map(({ cells }) => cells.length))
  // Phones break a word that is wider than its cell.
  const columnWidths = Array.from({ length: columnCount }, (_, column) => {
    const letterCount = lengthOfLongestWord(rows.map(({ cells }) => cells[column] ?? ''))
    const width = letterCount * LETTER_WIDTH * fontScale + tableCellPaddingLeft + tableCellPaddingRight
    return Math.min(Math.max(width, MIN_COLUMN_WIDTH), MAX_COLUMN_WIDTH)
  })
  const minWidth = columnWidths.reduce((sum, width) => sum + width, 0)
  return (
    // `tabIndex` lets people scroll the table with the arrow keys.
    <ScrollView
      horizontal
      tabIndex={0}
      style={styles.scroller}
      contentContainerStyle={{ width: '100%', minWidth, maxWidth: columnCount * MAX_COLUMN_WIDTH }}
    >
      <Table style={styles.table}>
        {rows.map(({ cells }, row) => (
          <TableRow key={row} style={styles.row}>
            {columnWidths.map((width, column) => {
              const role = getCellRole(value, { row, column })
              return (
                <TableCell
                  key={column}
                  role={role}
                  // Long texts don't widen their cell, so the columns of all rows are aligned.
                  style={{ flexBasis: width, minWidth: 0 }}
                  value={
                    <BodySpacedSmall style={role !== 'cell' && headerStyle}>{cells[column]}</BodySpacedSmall>
                  }
                />
              )
            })}
          </TableRow>
        ))}
      </Table>
    </ScrollView>
  )
}

const getCellRole = (
  { useColumnHeaders, useRowHeaders }: TableBlock,
  { row, column }: { row: number; column: number },
) => {
  if (useColumnHeaders && row === 0) return 'columnheader'
  if (useRowHeaders && column === 0) return 'rowheader'
  return 'cell'
}

const styles = StyleSheet.create({
  scroller: { marginBottom: 16 },
  table: { flex: 1 },
  row: { width: '100%' },
})
