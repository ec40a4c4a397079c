import { type TableBlock } from '@zelto/wire/content'
import { ScrollView, StyleSheet, type TextStyle } from 'react-native'
import { useTheme } from '../../styled'
import { BodySpacedSmall } from '../../text/textFamily'
import { CELL_WIDTH, Table, TableCell, TableRow } from '../Table'

/** A table in an article. It scrolls sideways if it is wider than the page. */
export const TableFieldBlock = ({ value }: { value: TableBlock }) => {
  const { strongBaseFontWeight } = useTheme()
  const headerStyle = { fontWeight: strongBaseFontWeight } as TextStyle
  if (!value.table?.rows) return null
  return (
    // `tabIndex` lets people scroll the table with the arrow keys.
    <ScrollView horizontal tabIndex={0} style={styles.table}>
      <Table>
        {value.table.rows.map(({ cells }, row) => (
          // With a fixed width for each cell, the columns of all rows are aligned, however long the texts are.
          <TableRow key={row} style={{ width: cells.length * CELL_WIDTH }}>
            {cells.map((text, column) => {
              const role = getCellRole(value, { row, column })
              return (
                <TableCell
                  key={column}
                  role={role}
                  value={<BodySpacedSmall style={role !== 'cell' && headerStyle}>{text}</BodySpacedSmall>}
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

const styles = StyleSheet.create({ table: { marginBottom: 16 } })
