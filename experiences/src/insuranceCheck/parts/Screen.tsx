import { type ViewProps } from 'react-native'
import { useVersion } from '../versions'
import { InsuranceHeadingContainer } from './headings'

/** The whole of a screen. Only the newer version has names for tests to find it by. */
export const Screen = ({ testID, ...view }: ViewProps) => (
  <InsuranceHeadingContainer {...view} testID={useVersion().isCard ? testID : undefined} />
)
