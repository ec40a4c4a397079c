import { styled } from '@zelto/components/styled'
import { type ViewProps } from 'react-native'
import { useVersion } from '../versions'

/** A column whose parts begin at the left. */
export const Column = styled.View({ alignItems: 'flex-start', gap: 16 })

/** The whole of a screen. Only the newer version has names for tests to find it by. */
export const Screen = ({ testID, ...view }: ViewProps) => (
  <Column {...view} testID={useVersion().isPanel ? testID : undefined} />
)
