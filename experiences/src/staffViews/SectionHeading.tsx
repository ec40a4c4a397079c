import { useTheme } from '@zelto/components/styled'
import { Heading2 } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ heading: { paddingBottom: 8, borderBottomWidth: 1 } })

/** The heading of a part of a form, with a line below. */
export const SectionHeading = ({ message }: { message: MessageDescriptor | string }) => (
  <View style={[styles.heading, { borderBottomColor: useTheme().questionItemHeadingBorderColor }]}>
    <Heading2 message={message} />
  </View>
)
