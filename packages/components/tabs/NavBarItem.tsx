import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { getMessageId, type MessageRecord } from '@zelto/utils/zeltoMessage'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'

const styles = StyleSheet.create({
  target: { alignItems: 'center' },
  frame: { alignItems: 'center', paddingVertical: 12 },
})

export interface TabLook {
  selectedTabStyle?: StyleProp<ViewStyle>
  selectedTabTextStyle?: StyleProp<TextStyle>
  intent?: 'default' | 'primary'
}

interface Props extends TabLook, Pick<PressTargetProps, 'ref' | 'tabIndex'> {
  item: MessageRecord
  index: number
  /** How many tabs there are. */
  length: number
  selected: boolean
  setSelectedTabId: (id: string) => void
  onChangeTab: (id: string) => void
  /** Keeps the first and the last tab away from the edges. */
  padFirstAndLast?: boolean
}

export const NavBarItem = ({
  item,
  index,
  length,
  selected,
  setSelectedTabId,
  onChangeTab,
  selectedTabStyle,
  selectedTabTextStyle,
  intent = 'default',
  padFirstAndLast = false,
  ...target
}: Props) => {
  const theme = useTheme()
  const isPrimary = intent === 'primary'
  const edge = padFirstAndLast ? 15 : 0
  const selectedColor = isPrimary ? theme.navbarTabFontColorPrimary : theme.navbarSelectedTabFontColor
  return (
    <PressTarget
      {...target}
      accessibilityRole="tab"
      aria-selected={selected}
      pressedOpacity={0.7}
      onPress={() => {
        const id = getMessageId(item)
        setSelectedTabId(id)
        onChangeTab(id)
      }}
      style={[
        styles.target,
        { paddingLeft: index === 0 ? edge : 5, paddingRight: index === length - 1 ? edge : 5 },
      ]}
    >
      <View
        style={[
          styles.frame,
          selected && {
            borderBottomWidth: theme.navbarSelectedTabBottomBorderWidth,
            borderBottomColor: isPrimary
              ? theme.navbarSelectedTabBottomBorderColorPrimary
              : theme.navbarSelectedTabBottomBorderColor,
          },
          selected && selectedTabStyle,
        ]}
      >
        <Base
          maxFontSizeMultiplier={1.2}
          style={[
            getFontFamilyAndWeight(
              'Standard',
              selected ? theme.navbarSelectedTabFontWeight : theme.navbarTabFontWeight,
            ),
            {
              fontSize: theme.navbarSelectedTabFontSize,
              color: selected ? selectedColor : theme.navbarTabFontColor,
            },
            selected && selectedTabTextStyle,
          ]}
        >
          {useMessageText(item)}
        </Base>
      </View>
    </PressTarget>
  )
}
