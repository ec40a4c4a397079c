import { Heading } from '@zelto/components/text/tessorText'
import { HelperText } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ part: { gap: 16 }, hint: { fontSize: 16, lineHeight: 22 } })

/** A grey text that explains a part of an order form. */
export const FormHint = ({ message }: { message: MessageDescriptor }) => (
  <HelperText message={message} style={styles.hint} />
)

interface Props {
  title: MessageDescriptor
  hint?: MessageDescriptor
  children: ReactNode
}

/** A part of an order form: some fields with a heading. */
export const FormPart = ({ title, hint, children }: Props) => {
  const heading = useMessageText(title)
  return (
    <View role="group" accessibilityLabel={heading} style={styles.part}>
      <View>
        <Heading size={2}>{heading}</Heading>
        {hint && <FormHint message={hint} />}
      </View>
      {children}
    </View>
  )
}
