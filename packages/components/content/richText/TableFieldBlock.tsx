import { type TableBlock } from '@zelto/wire/content'
import { ScrollView, StyleSheet, type TextStyle } from 'react-native'
import { useTheme } from '../../styled'
import { BodySpacedSmall } from '../../text/textFamily'
import { CELL_WIDTH, Table, TableCell, TableRow } from '../Table'

const styles = StyleSheet.create({ table: { marginBottom: 16 } })

/** A table, which scrolls to the side if it is wider than the page. */
export const TableFieldBlock = ({ value }: { value: TableBlock }) => {
  const { strongBaseFontWeight } = useTheme()
  const { table, useColumnHeaders, useRowHeaders } = value
  if (!table?.rows) return null
  return (
    // With the focus on it, the arrow keys scroll it.
    <ScrollView horizontal tabIndex={0} style={styles.table}>
      <Table>
        {table.rows.map(({ cells }, row) => (
          // Else a row with a long text would be wider than the others.
          <TableRow key={row} style={{ width: cells.length * CELL_WIDTH }}>
            {cells.map((text, column) => {
              const heads =
                row === 0 && useColumnHeaders ? 'columnheader' : column === 0 && useRowHeaders && 'rowheader'
              return (
                <TableCell
                  key={column}
                  role={heads || 'cell'}
                  value={
                    <BodySpacedSmall style={heads && ({ fontWeight: strongBaseFontWeight } as TextStyle)}>
                      {text}
                    </BodySpacedSmall>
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
