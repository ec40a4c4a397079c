import { GutterView } from '@zelto/theme/GutterView'
import { type ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { MAX_CONTENT_WIDTH } from './ScreenWidth'

const styles = StyleSheet.create({ column: { maxWidth: MAX_CONTENT_WIDTH, alignSelf: 'center' } })

/** The container for screens without a layout of their own: in wide windows a centred column. */
export const ContentColumn = ({ style, ...rest }: ComponentProps<typeof GutterView>) => (
  <GutterView {...rest} style={[styles.column, style]} />
)
