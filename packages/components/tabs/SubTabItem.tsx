import { type MessageDescriptor } from '@zelto/translations/message'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode } from 'react'
import { type TextStyle } from 'react-native'
import { Row } from '../layout/layout'
import { useTheme } from '../styled'
import { Heading4 } from '../text/textFamily'

interface Props {
  isSelected: boolean
  /** Shown before the children. */
  message?: MessageDescriptor
  iconAfter?: ReactNode
  onPress?: () => void
  testID?: string
  children?: ReactNode
}

/** A tab in a `SubTabGroup`, where all tabs have the same width. */
export const SubTabItem = ({ isSelected, message, iconAfter, onPress, testID, children }: Props) => {
  const theme = useTheme()
  return (
    <PressTarget
      accessibilityRole="tab"
      aria-selected={isSelected}
      pressedOpacity={0.7}
      onPress={onPress}
      testID={testID}
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        borderStyle: theme.subTabItemBorderStyle as 'solid',
        borderBottomWidth: theme.subTabItemBorderBottomWidth,
        borderBottomColor: isSelected
          ? theme.subTabItemBorderBottomSelectedColor
          : theme.subTabItemBorderBottomUnselectedColor,
      }}
    >
      <Row>
        <Heading4
          // The text looks like a heading, but screen readers shouldn't list it among the headings.
          accessibilityRole={undefined}
          message={message}
          // Larger letters wouldn't fit, because all tabs share one row.
          maxFontSizeMultiplier={1.2}
          style={{
            flexShrink: 1,
            textAlign: 'center',
            color: isSelected ? theme.subTabItemTextSelectedColor : theme.subTabItemTextUnselectedColor,
            paddingBottom: theme.subTabItemTextPaddingBottom,
            fontWeight: theme.subTabItemTextFontWeight as TextStyle['fontWeight'],
          }}
        >
          {children}
        </Heading4>
        {iconAfter}
      </Row>
    </PressTarget>
  )
}
