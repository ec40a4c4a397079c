import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { type CatalogMessage } from '@zelto/utils/zeltoMessage'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'

const styles = StyleSheet.create({
  target: { alignItems: 'center' },
  frame: { alignItems: 'center', paddingVertical: 12 },
})

/** How the tabs of a `NavBar` look. */
export interface TabLook {
  /** Added to the frame of the selected tab. */
  selectedTabStyle?: StyleProp<ViewStyle>
  /** Added to the label of the selected tab. */
  selectedTabTextStyle?: StyleProp<TextStyle>
  /** Chooses the colours of the selected tab. */
  intent?: 'default' | 'primary'
}

interface Props extends TabLook, Pick<PressTargetProps, 'ref' | 'tabIndex' | 'onPress'> {
  /** The label of the tab. */
  item: CatalogMessage
  index: number
  /** The number of tabs in the row. */
  length: number
  selected: boolean
  /** Adds space before the first tab and after the last one. */
  padFirstAndLast?: boolean
}

/** One tab of a `NavBar`. */
export const NavBarItem = ({
  item: label,
  index,
  length,
  selected,
  selectedTabStyle,
  selectedTabTextStyle,
  intent = 'default',
  padFirstAndLast = false,
  ...target
}: Props) => {
  const theme = useTheme()
  const isPrimary = intent === 'primary'
  const outerPadding = padFirstAndLast ? 20 : 0
  const selectedBorder = {
    borderBottomWidth: theme.navbarSelectedTabBottomBorderWidth,
    borderBottomColor: isPrimary
      ? theme.navbarSelectedTabBottomBorderColorPrimary
      : theme.navbarSelectedTabBottomBorderColor,
  }
  const selectedText = {
    ...getFontFamilyAndWeight('Standard', theme.navbarSelectedTabFontWeight),
    color: isPrimary ? theme.navbarTabFontColorPrimary : theme.navbarSelectedTabFontColor,
  }
  const unselectedText = {
    ...getFontFamilyAndWeight('Standard', theme.navbarTabFontWeight),
    color: theme.navbarTabFontColor,
  }
  return (
    <PressTarget
      {...target}
      accessibilityRole="tab"
      aria-selected={selected}
      pressedOpacity={0.7}
      style={[
        styles.target,
        {
          paddingLeft: index === 0 ? outerPadding : 5,
          paddingRight: index === length - 1 ? outerPadding : 5,
        },
      ]}
    >
      <View style={[styles.frame, selected && [selectedBorder, selectedTabStyle]]}>
        <Base
          maxFontSizeMultiplier={1.2}
          style={[
            { fontSize: theme.navbarSelectedTabFontSize },
            selected ? [selectedText, selectedTabTextStyle] : unselectedText,
          ]}
        >
          {useMessageText(label)}
        </Base>
      </View>
    </PressTarget>
  )
}
