/*
 * Draws items as checkbox rows that together look like one framed box. The list keeps no state: a
 * press reports the row's index, and the tick changes once the caller passes new items. Each row's
 * look starts from the ordinary checkbox look and is then adapted to its place in the list,
 * because only the outer rows have rounded corners.
 */
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { fontFamily } from '../text/typography'
import { CheckMark } from './Checkbox'
import { checkboxLook } from './checkboxLook'
import { type ChoiceLook } from './ChoiceLook'
import { ChoiceRow } from './ChoiceRow'

export interface ToggleListItem {
  description: ZeltoIntlMessage
  selected: boolean
}

interface Props {
  items: ToggleListItem[]
  /** Called with the index of the pressed item. The caller keeps the items, and changes `selected` itself. */
  onToggleIndex: (index: number) => void
  style?: StyleProp<ViewStyle>
}

/** A list of checkboxes in a common frame, with lines between them. */
export const ToggleList = ({ items, onToggleIndex, style }: Props) => {
  const theme = useTheme()
  return (
    <View style={style}>
      {items.map(({ description, selected }, index) => {
        // The position decides the frame: of three items, index 0 rounds the top, index 1 nothing
        // and index 2 the bottom. A single item is both first and last, so it gets all four
        // corners.
        const look = rowLook(theme, {
          isSelected: selected,
          isFirst: index === 0,
          isLast: index === items.length - 1,
        })
        return (
          <ChoiceRow
            // Items have no ids.
            key={index}
            role="checkbox"
            fallbackLabel="checkbox"
            labelMessage={description}
            isChecked={selected}
            look={look}
            mark={<CheckMark size={look.markSize} />}
            onPress={() => onToggleIndex(index)}
          />
        )
      })}
    </View>
  )
}

interface RowState {
  isSelected: boolean
  isFirst: boolean
  isLast: boolean
}

/**
 * `row` and `label` replace those of `checkboxLook` as a whole, they aren't merged with them. Only
 * the box and the mark size are kept, so a property needed from the plain row or label has to be
 * repeated here.
 */
const rowLook = (theme: ThemeTokens, { isSelected, isFirst, isLast }: RowState): ChoiceLook => {
  const topRadius = isFirst ? theme.toggleListBorderRadius : 0
  const bottomRadius = isLast ? theme.toggleListBorderRadius : 0
  return {
    ...checkboxLook(theme, { isChecked: isSelected }),
    row: {
      padding: theme.standardSpacingMedium,
      paddingRight: theme.standardSpacingSmallMedium,
      borderColor: theme.toggleListBorderColor,
      borderWidth: theme.toggleListBorderWidth,
      // The line between two rows is the bottom border of the upper one.
      borderTopWidth: isFirst ? theme.toggleListBorderWidth : 0,
      borderTopLeftRadius: topRadius,
      borderTopRightRadius: topRadius,
      borderBottomLeftRadius: bottomRadius,
      borderBottomRightRadius: bottomRadius,
      backgroundColor: isSelected ? theme.toggleListBackgroundColor : undefined,
    },
    label: {
      color: theme.toggleListTextColor,
      fontFamily: fontFamily(theme, 'textBodySmall'),
      fontSize: theme.textBodySmallFontSize,
      fontWeight: theme.textCommunityThinFontWeight,
      letterSpacing: theme.textBodySmallLetterSpacing,
      lineHeight: theme.textBodySmallLineHeight,
    } as TextStyle,
  }
}
