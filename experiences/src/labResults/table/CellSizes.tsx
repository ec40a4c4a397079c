import { createContext, type ReactNode, useContext, useMemo } from 'react'
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { useIsNarrow } from '../../staffViews/useIsNarrow'

const fixed = (width: number): ViewStyle => ({
  flexGrow: 0,
  flexShrink: 0,
  flexBasis: width,
  minWidth: width,
})

/**
 * Keeps the names of the analytes in place while the values scroll sideways. Only browsers support "sticky", so React
 * Native's types lack it.
 */
const STICKY: ViewStyle = {
  position: 'sticky' as 'relative',
  left: 0,
  zIndex: 1,
  backgroundColor: 'inherit',
}

const styles = StyleSheet.create({ tables: { alignSelf: 'flex-start' } })

const LABEL_WIDTH = 250
const COLUMN_WIDTH = 115

const CellSizes = createContext({
  label: fixed(LABEL_WIDTH),
  column: fixed(COLUMN_WIDTH),
  isNarrow: false,
})

/** Returns the sizes of the cells. All tables share them, so that their columns are aligned. */
export const useCellSizes = () => useContext(CellSizes)

/**
 * Adapts the sizes of all cells to the window and to the size of the letters. The cells don't read the window themselves:
 * there are hundreds, and each would render again at every change of the window.
 */
export const CellSizesProvider = ({ children }: { children: ReactNode }) => {
  const { width, fontScale } = useWindowDimensions()
  const isNarrow = useIsNarrow()
  const label = Math.min(LABEL_WIDTH, width * 0.4 * Math.min(fontScale, 1.25))
  // Wide enough for a date.
  const column = Math.max(COLUMN_WIDTH, 80 * fontScale)
  const sizes = useMemo(
    () => ({ label: { ...fixed(label), ...(isNarrow && STICKY) }, column: fixed(column), isNarrow }),
    [label, column, isNarrow],
  )
  return (
    <CellSizes value={sizes}>
      <View style={styles.tables}>{children}</View>
    </CellSizes>
  )
}
