import { Text } from 'react-native'

const NOTICE = 'Portals are not available for native.'

/** The kit has no portals: this only says so, whatever its properties and children. */
export const Portal = (_props: Record<string, unknown>) => <Text>{NOTICE}</Text>
