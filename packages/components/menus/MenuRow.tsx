import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props extends Pick<PressTargetProps, 'onPress' | 'testID'> {
  /** Its background: as a rule, under a pointer, and while it is pressed. */
  colors: { normal: string; hovered: string; pressed: string }
  rowTestID?: string
  rowStyle: StyleProp<ViewStyle>
  children: ReactNode
}

const styles = StyleSheet.create({
  // The ring of the focus is within the row, since the menu cuts off what is outside, and over its background.
  target: { width: '100%', outlineOffset: -2 },
  row: { justifyContent: 'center', zIndex: -1 },
})

/** A row of a menu. */
export const MenuRow = ({ colors, rowTestID, rowStyle, children, ...target }: Props) => (
  <PressTarget {...target} accessibilityRole="menuitem" style={styles.target}>
    {({ pressed, hovered }) => {
      const backgroundColor = colors[pressed ? 'pressed' : hovered ? 'hovered' : 'normal']
      return (
        <View testID={rowTestID} style={[styles.row, { backgroundColor }, rowStyle]}>
          {children}
        </View>
      )
    }}
  </PressTarget>
)
