/*
 * Shows the platform's small activity indicator, hidden from screen readers, whatever properties
 * are given.
 */
import { ActivityIndicator } from 'react-native'
import { type LegacyIcon } from '../LegacyIconProps'

export const SpinnerIcon: LegacyIcon = () => <ActivityIndicator aria-hidden size="small" />
