import { PressTarget, type PressTargetProps, type PressState } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props extends Pick<PressTargetProps, 'onPress' | 'testID'> {
  /** The background colour in each state. */
  colors: { normal: string; hovered: string; pressed: string }
  rowTestID?: string
  rowStyle: StyleProp<ViewStyle>
  children: ReactNode
}

const styles = StyleSheet.create({
  // The menu cuts off whatever is outside of its rows, so browsers draw the focus ring inside the row.
  target: { width: '100%', outlineOffset: -2 },
  // Behind the focus ring, which the background would hide.
  row: { justifyContent: 'center', zIndex: -1 },
})

const getBackgroundColor = (colors: Props['colors'], { pressed, hovered }: PressState) => {
  if (pressed) return colors.pressed
  return hovered ? colors.hovered : colors.normal
}

/** A row of a `MenuPanel`. */
export const MenuRow = ({ colors, rowTestID, rowStyle, children, ...target }: Props) => (
  <PressTarget {...target} accessibilityRole="menuitem" style={styles.target}>
    {({ pressed, hovered }) => {
      const backgroundColor = getBackgroundColor(colors, { pressed, hovered })
      return (
        <View testID={rowTestID} style={[styles.row, { backgroundColor }, rowStyle]}>
          {children}
        </View>
      )
    }}
  </PressTarget>
)
