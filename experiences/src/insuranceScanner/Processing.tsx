import { Spinner } from '@zelto/components/progress/Spinner'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Paragraph } from './Paragraph'

const styles = StyleSheet.create({
  centered: { alignItems: 'center', justifyContent: 'center', gap: 16 },
})

/** Shown in place of the form during a scan. The screen announces the text to screen readers, so it is hidden from them here. */
export const Processing = () => {
  const { height } = useWindowDimensions()
  return (
    <View style={[styles.centered, { minHeight: 0.3 * height }]}>
      <Spinner size="large" />
      <Paragraph aria-hidden message={messages.loadingMessage} />
    </View>
  )
}
