import { ActivityIndicator } from 'react-native'
import { type LegacyIcon } from '../LegacyIconProps'

export const SpinnerIcon: LegacyIcon = () => <ActivityIndicator size="small" />
