import { Sizes } from '@zelto/theme/sizes'
import { StyleSheet } from 'react-native'

/** The style of the buttons at both sides of the message box. They stay as high as a box with one line. */
export const barStyles = StyleSheet.create({
  button: {
    minHeight: Sizes.COMPOSE_BAR_HEIGHT,
    justifyContent: 'center',
  },
})
