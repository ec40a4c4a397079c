import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode } from 'react'
import { View } from 'react-native'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'

export interface OptionProps extends Omit<PressTargetProps, 'children'> {
  /** What the caller of the `ComboBox` learns when the row is chosen. By default that is the text. */
  value?: string | number
  /** Identifies the row in the list. By default its `value` does. */
  childKey?: string | number
  /** The text. */
  children?: ReactNode
}

/** An option of a `ComboBox` or a result of a `SearchBox`. Their pane adds the `onPress`. */
export const Option = ({ children, style, ...pressTargetProps }: OptionProps) => {
  const { buttonPrimaryBackgroundColor, buttonPrimaryTextColor } = useTheme()
  return (
    <PressTarget {...pressTargetProps}>
      {({ pressed }) => (
        <View
          style={[
            { padding: 10, borderRadius: 4 },
            style,
            pressed && { backgroundColor: buttonPrimaryBackgroundColor, opacity: 0.5 },
          ]}
        >
          <Base style={pressed && { color: buttonPrimaryTextColor }}>{children}</Base>
        </View>
      )}
    </PressTarget>
  )
}
