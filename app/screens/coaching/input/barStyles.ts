import { Sizes } from '@zelto/theme/sizes'
import { StyleSheet } from 'react-native'

/** The place of a button beside the text box. */
export const barStyles = StyleSheet.create({
  button: {
    minHeight: Sizes.COMPOSE_BAR_HEIGHT,
    paddingHorizontal: Sizes.GUTTER_SIZE / 2,
    justifyContent: 'center',
  },
})
