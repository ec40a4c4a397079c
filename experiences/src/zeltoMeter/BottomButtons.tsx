import { Button, type ButtonProps } from '@zelto/components/buttons/Button'
import { useTheme } from '@zelto/components/styled'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  bar: { borderTopWidth: 2 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  // Two buttons share a line, unless their labels are too long.
  button: { flexGrow: 1, minWidth: '30%', minHeight: 44 },
})

/** One of the `BottomButtons`, which have room for two. */
export const BottomButton = (button: ButtonProps) => (
  <Button intent="secondary" width="narrow" {...button} style={styles.button} />
)

/** The bar at the bottom of the meter's screens. */
export const BottomButtons = ({ children }: { children: ReactNode }) => (
  <View style={[styles.bar, { borderTopColor: useTheme().dividerColor }]}>
    <View style={styles.buttons}>{children}</View>
  </View>
)
