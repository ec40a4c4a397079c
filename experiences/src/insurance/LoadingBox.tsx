import { Spinner } from '@zelto/components/progress/Spinner'
import { useWindowDimensions, View } from 'react-native'

const SHARE = 0.4

/** Takes the place of a flow until it can begin. */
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
