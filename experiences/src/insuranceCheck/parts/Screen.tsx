import { styled } from '@zelto/components/styled'
import { type ViewProps } from 'react-native'
import { useIsOldVersion } from '../useIsOldVersion'

/** A column whose parts begin at the left. */
export const Column = styled.View({ alignItems: 'flex-start', gap: 16 })

/** The whole of a screen. Tests find it by its `testID` in the new version. The old one has none. */
export const Screen = ({ testID, ...view }: ViewProps) => (
  <Column {...view} testID={useIsOldVersion() ? undefined : testID} />
)
