import { styled } from '@zelto/components/styled'
import { type ViewProps } from 'react-native'
import { useIsOldVersion } from '../useIsOldVersion'

/** A column with its children at the left. */
export const Column = styled.View({ alignItems: 'flex-start', gap: 16 })

/** Contains everything on a screen of the check. Only the new version has a `testID` for it. */
export const Screen = ({ testID, ...props }: ViewProps) => (
  <Column {...props} testID={useIsOldVersion() ? undefined : testID} />
)
