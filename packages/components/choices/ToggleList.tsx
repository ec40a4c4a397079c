import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { fontFamily } from '../text/typography'
import { CheckMark } from './Checkbox'
import { checkboxLook, type ChoiceLook } from './choiceLook'
import { ChoiceTile } from './ChoiceTile'

export interface ToggleListItem {
  description: ZeltoIntlMessage
  selected: boolean
}

interface Props {
  items: ToggleListItem[]
  /** The caller keeps what is selected. */
  onToggleIndex: (index: number) => void
  style?: StyleProp<ViewStyle>
}

interface RowPlace {
  isFirst: boolean
  isLast: boolean
}

/** The rows share one frame, with a line between them. */
const rowLook = (theme: ThemeTokens, isSelected: boolean, { isFirst, isLast }: RowPlace): ChoiceLook => {
  const topRadius = isFirst ? theme.toggleListBorderRadius : 0
  const bottomRadius = isLast ? theme.toggleListBorderRadius : 0
  return {
    ...checkboxLook(theme, isSelected, false),
    tile: {
      padding: theme.standardSpacingMedium,
      paddingRight: theme.standardSpacingSmallMedium,
      borderColor: theme.toggleListBorderColor,
      borderWidth: theme.toggleListBorderWidth,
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

/** Checkboxes in a frame. */
export const ToggleList = ({ items, onToggleIndex, style }: Props) => {
  const theme = useTheme()
  return (
    <View style={style}>
      {items.map(({ description, selected }, index) => {
        const look = rowLook(theme, selected, { isFirst: index === 0, isLast: index === items.length - 1 })
        return (
          <ChoiceTile
            // Nothing but its place identifies an item.
            key={index}
            role="checkbox"
            unnamed="checkbox"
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
