import { FontWeight } from '@zelto/theme/fonts'
import { type ReactNode } from 'react'
import { Text } from 'react-native'

/** For messages in which a part is bold. */
export const boldText = { b: (parts: ReactNode) => <Text style={FontWeight.semibold}>{parts}</Text> }
