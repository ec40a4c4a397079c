/*
 * Draws a table from flex views whose borders, paddings and alignment come from the theme. A
 * `Table` holds rows, and a `TableRow` shows its children first and then wraps each value of
 * `data` in a `TableCell`. The roles tell screen readers what the plain views stand for.
 */
import { isValidElement, type ReactNode } from 'react'
import { type StyleProp, type ViewProps, type ViewStyle } from 'react-native'
import { styled } from '../styled'
import { BodySpaced } from '../text/textFamily'

const Frame = styled.View(({ theme }) => ({
  alignItems: 'flex-start',
  borderColor: theme.tableBorderColor,
  borderStyle: theme.tableBorderStyle,
  borderTopWidth: theme.tableBorderTopWidth,
  borderLeftWidth: theme.tableBorderLeftWidth,
  borderRightWidth: theme.tableBorderRightWidth,
  borderBottomWidth: theme.tableBorderBottomWidth,
}))

export const Table = (props: ViewProps) => <Frame role="table" {...props} />

const RowFrame = styled.View(({ theme }) => ({
  flexDirection: 'row',
  justifyContent: theme.tableRowJustifyContent,
  alignItems: theme.tableRowAlignItems,
  borderColor: theme.tableRowBorderColor,
  borderStyle: theme.tableRowBorderStyle,
  borderTopWidth: theme.tableRowBorderTopWidth,
  borderLeftWidth: theme.tableRowBorderLeftWidth,
  borderRightWidth: theme.tableRowBorderRightWidth,
  borderBottomWidth: theme.tableRowBorderBottomWidth,
}))

interface RowProps {
  /**
   * Only a part of the cells' keys. The index already tells the cells of one row apart, so the
   * name may be missing.
   */
  name?: string
  /** The values of the cells that follow the children. */
  data?: ReactNode[]
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const TableRow = ({ name, data = [], style, children }: RowProps) => (
  <RowFrame role="row" style={style}>
    {children}
    {data.map((value, index) => (
      <TableCell key={`${name}-${index}`} value={value} />
    ))}
  </RowFrame>
)

/** The minimum width of a cell. */
const CELL_WIDTH = 250

/**
 * With `flex: 1` the cells of a row share its width equally, but none gets narrower than
 * `CELL_WIDTH`: three cells need at least 750. `alignSelf` makes each as high as its row, whatever
 * alignment the theme gives the row, so the side borders have no gaps.
 */
const CellFrame = styled.View(({ theme }) => ({
  alignSelf: 'stretch',
  flex: 1,
  minWidth: CELL_WIDTH,
  borderColor: theme.tableCellBorderColor,
  borderStyle: theme.tableCellBorderStyle,
  borderLeftWidth: theme.tableCellBorderLeftWidth,
  borderRightWidth: theme.tableCellBorderRightWidth,
  paddingTop: theme.tableCellPaddingTop,
  paddingLeft: theme.tableCellPaddingLeft,
  paddingRight: theme.tableCellPaddingRight,
  paddingBottom: theme.tableCellPaddingBottom,
  display: theme.tableCellDisplay,
  justifyContent: theme.tableCellJustifyContent,
  alignItems: theme.tableCellAlignItems,
}))

interface CellProps {
  /** An element, which is shown as it is, or the text of the cell. */
  value?: ReactNode
  /** For screen readers: whether the cell is the header of its column or row. */
  role?: 'cell' | 'columnheader' | 'rowheader'
  style?: StyleProp<ViewStyle>
}

/**
 * React Native shows a string only inside a text, so a value that isn't an element is wrapped.
 * Without a value the cell is still there, and the columns keep their places.
 */
export const TableCell = ({ value, role = 'cell', style }: CellProps) => (
  <CellFrame role={role} style={style}>
    {isValidElement(value) ? value : <BodySpaced>{value}</BodySpaced>}
  </CellFrame>
)
