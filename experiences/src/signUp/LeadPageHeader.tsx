import { Body, Heading1, Heading2 } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  header: { gap: 8 },
  centred: { textAlign: 'center' },
  large: { textAlign: 'center', fontSize: 24, lineHeight: 32 },
})

interface Props {
  heading: MessageDescriptor | string
  subheading: MessageDescriptor | string
  isMobile: boolean
}

/** The heading of a step in the sign-up. The subheading says which step it is. On websites both are larger and centred. */
export const LeadPageHeader = ({ heading, subheading, isMobile }: Props) => (
  <View style={styles.header}>
    {isMobile ? <Heading2 message={heading} /> : <Heading1 message={heading} style={styles.centred} />}
    <Body message={subheading} style={!isMobile && styles.large} />
  </View>
)
