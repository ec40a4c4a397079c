import { GutterView } from '@zelto/theme/GutterView'
import { StyleSheet, type ViewProps } from 'react-native'
import { MAX_CONTENT_WIDTH } from './ScreenWidth'

const styles = StyleSheet.create({ column: { maxWidth: MAX_CONTENT_WIDTH, alignSelf: 'center' } })

/** What a screen without a layout of its own stands in: on wide windows a column in the middle. */
export const ContentColumn = ({ style, ...rest }: ViewProps) => (
  <GutterView {...rest} style={[styles.column, style]} />
)
