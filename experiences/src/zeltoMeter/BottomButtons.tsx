import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { BarGround } from '@zelto/components/layout/BarGround'
import { useTheme } from '@zelto/components/styled'
import { useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  bar: { borderTopWidth: StyleSheet.hairlineWidth },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingTop: 12,
    paddingBottom: 20,
  },
  lowButtons: { paddingTop: 6, paddingBottom: 8 },
  // Two buttons share a line, unless their labels are too long.
  button: { flexGrow: 1, minWidth: '30%' },
})

/** One of the `BottomButtons`, which have room for two. */
export const BottomButton = (button: ButtonProps) => (
  <Button intent="secondary" width="narrow" {...button} style={styles.button} />
)

/** The bar at the bottom of the meter's screens. */
export const BottomButtons = ({ children }: { children: ReactNode }) => {
  const { dividerColor: borderTopColor, defaultBackground } = useTheme()
  return (
    <View style={[styles.bar, { borderTopColor }]}>
      <BarGround color={defaultBackground} />
      <View style={[styles.buttons, useIsLowWindow() && styles.lowButtons]}>{children}</View>
    </View>
  )
}
