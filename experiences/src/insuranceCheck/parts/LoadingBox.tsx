/*
 * Centres a large spinner in a box 0.4 times as high as the window, such as 320 for 800.
 */
import { Spinner } from '@zelto/components/progress/Spinner'
import { useWindowDimensions, View } from 'react-native'

const SHARE = 0.4

export const LoadingBox = () => (
  <View
    style={{
      width: '100%',
      height: SHARE * useWindowDimensions().height,
      alignItems: 'center',
      justifyContent: 'center',
    }}
  >
    <Spinner size="large" />
  </View>
)
