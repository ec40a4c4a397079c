import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode } from 'react'
import { View } from 'react-native'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'

export interface OptionProps extends Omit<PressTargetProps, 'children'> {
  /** What the pane reports when the row is chosen. Without one it reports the children. */
  value?: string | number
  childKey?: string | number
  children?: ReactNode
}

/** A row of an options pane. */
export const Option = ({ children, style, ...target }: OptionProps) => {
  const { buttonPrimaryBackgroundColor, buttonPrimaryTextColor } = useTheme()
  return (
    <PressTarget {...target}>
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
