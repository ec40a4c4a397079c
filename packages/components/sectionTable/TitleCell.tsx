/*
 * Stacks the optional parts of a row's first column: a line with the bold title and its tooltip,
 * the description, then whatever element the row brings. The tooltip belongs to the title's line,
 * so a row with an empty title shows none, even with `moreInfo`. The description goes through
 * `ShowMoreText`, which cuts it until the person asks for the rest.
 */
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Tooltip } from '../menus/Tooltip'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { Cell } from './Cell'
import { type SectionRowData } from './SectionRowView'
import { ShowMoreText } from './ShowMoreText'

/**
 * `flexShrink` and `minWidth: 0` let a long title wrap, so that the tooltip keeps its place beside
 * it.
 */
const styles = StyleSheet.create({
  cell: { paddingRight: 20 },
  // The tooltip opens over the description below.
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: 4, zIndex: 999 },
  title: { ...getFontFamilyAndWeight('Standard', 'bold'), flexShrink: 1, minWidth: 0 },
  description: { marginTop: 3 },
})

interface Props {
  row: SectionRowData
  widthPercentage: number
  titleStyle?: StyleProp<TextStyle>
}

/** The first cell of a row: its title with a tooltip, the description, and the row's own `titleCell`. */
export const TitleCell = ({ row, widthPercentage, titleStyle }: Props) => {
  const theme = useTheme()
  const { title, description, moreInfo, titleCell } = row
  // Stands before `titleStyle` in the style array, so the caller's size and colour win over the
  // theme's.
  const titleLook = { fontSize: theme.sectionRowTextFontSize, color: theme.sectionRowTextFontColor }
  return (
    <Cell testID="title-cell-container" percentage={widthPercentage} style={styles.cell}>
      {!!title && (
        <View style={styles.titleLine}>
          <Base style={[styles.title, titleLook, titleStyle]}>{title}</Base>
          {moreInfo && (
            <Tooltip
              popoverContent={moreInfo.text}
              popoverWidth={moreInfo.popoverWidth}
              popoverHeight={moreInfo.popoverHeight}
              popoverLeft={moreInfo.popoverLeft}
            />
          )}
        </View>
      )}
      {!!description && (
        <View style={styles.description}>
          <ShowMoreText value={description} />
        </View>
      )}
      {titleCell}
    </Cell>
  )
}
