import { createContext, type ReactNode, useContext, useMemo } from 'react'
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { useIsNarrow } from '../../staffViews/useIsNarrow'

const fixed = (width: number): ViewStyle => ({
  flexGrow: 0,
  flexShrink: 0,
  flexBasis: width,
  minWidth: width,
})

/** The names stay in view while the values scroll below them. Only browsers know "sticky". */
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

/** For the cells of all panels, whose columns stand below each other. */
export const useCellSizes = () => useContext(CellSizes)

/** Follows the window. There are hundreds of cells, so they hear only of what changes their sizes. */
export const CellSizesProvider = ({ children }: { children: ReactNode }) => {
  const { width, fontScale } = useWindowDimensions()
  const isNarrow = useIsNarrow()
  const label = Math.min(LABEL_WIDTH, width * 0.4 * Math.min(fontScale, 1.25))
  // A date has to fit in.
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
