import { Sizes } from '@zelto/theme/sizes'
import { StyleSheet } from 'react-native'

/** The place of a button beside the text box. */
export const barStyles = StyleSheet.create({
  button: {
    minHeight: Sizes.COMPOSE_BAR_HEIGHT,
    justifyContent: 'center',
  },
})
