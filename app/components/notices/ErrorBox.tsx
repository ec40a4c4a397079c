/*
 * Shows an error text in a tinted box, with optional content such as a button below it, and hands
 * the text to `useAnnounced` for screen readers. Null, undefined and an empty string all draw
 * nothing, children included.
 */
import { useAnnounced } from '@zelto/platform/announcements'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    width: '100%',
    borderRadius: Space[2],
    backgroundColor: Colors.ironRed100,
    padding: Space[4],
    marginTop: Space[4],
  },
  text: { ...FontWeight.medium, fontSize: FontSize[4], color: Colors.ironRed900, textAlign: 'center' },
})

interface Props {
  /** Without it nothing is drawn. */
  error?: string | null
  style?: StyleProp<ViewStyle>
  /** Stand under the error. */
  children?: ReactNode
}

const ErrorBox = ({ error, style, children }: Props) => {
  // Called before the check for an error, because hooks must run in the same order on every
  // render, also while there is no box.
  const announced = useAnnounced(error)
  return error ? (
    <View testID="error-container" style={[styles.box, style]}>
      <Text {...announced} style={styles.text}>
        {error}
      </Text>
      {children}
    </View>
  ) : null
}

export default ErrorBox
