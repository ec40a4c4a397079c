import { styled } from '@zelto/components/styled'
import { type ViewProps } from 'react-native'
import { useIsV1 } from '../useIsV1'

/** A column with its children at the left. */
export const Column = styled.View({ alignItems: 'flex-start', gap: 16 })

/** Contains everything on a screen of the check. Only V2 has a `testID` for it. */
export const Screen = ({ testID, ...props }: ViewProps) => (
  <Column {...props} testID={useIsV1() ? undefined : testID} />
)
