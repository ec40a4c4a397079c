import { Heading } from '@zelto/components/text/tessorText'
import { HelperText } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ part: { gap: 16 }, hint: { fontSize: 16, lineHeight: 22 } })

export const FormHint = ({ message }: { message: MessageDescriptor }) => (
  <HelperText message={message} style={styles.hint} />
)

interface Props {
  title: MessageDescriptor
  hint?: MessageDescriptor
  children: ReactNode
}

/** Fields of an order form that belong together, under their heading. */
export const FormPart = ({ title, hint, children }: Props) => {
  const name = useMessageText(title)
  return (
    <View role="group" accessibilityLabel={name} style={styles.part}>
      <View>
        <Heading size={2}>{name}</Heading>
        {hint && <FormHint message={hint} />}
      </View>
      {children}
    </View>
  )
}
