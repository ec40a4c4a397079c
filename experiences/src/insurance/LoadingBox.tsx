import { Spinner } from '@zelto/components/progress/Spinner'
import { useWindowDimensions, View } from 'react-native'

const SHARE_OF_WINDOW = 0.4

/** A spinner in a box, shown until the data of a flow are loaded. */
export const LoadingBox = () => (
  <View
    style={{
      width: '100%',
      height: SHARE_OF_WINDOW * useWindowDimensions().height,
      alignItems: 'center',
      justifyContent: 'center',
    }}
  >
    <Spinner size="large" />
  </View>
)
