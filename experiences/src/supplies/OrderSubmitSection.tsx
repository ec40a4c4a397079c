import { SendButton } from '@zelto/components/buttons/SendButton'
import { Callout } from '@zelto/components/notices/Callout'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { type MessageDescriptor } from '@zelto/translations/message'
import { useEffect, useId } from 'react'
import { StyleSheet, View } from 'react-native'

interface Props {
  /** The title of the error after a failed order. */
  error: MessageDescriptor | undefined
  submitLabel: MessageDescriptor
}

/** The button that submits the form, below the error of the last order. A new error scrolls into view. */
export const OrderSubmitSection = ({ error, submitLabel }: Props) => {
  const id = useId()
  useEffect(() => {
    if (error) scrollIntoView(id)
  }, [error, id])
  return (
    <View nativeID={id} style={styles.section}>
      {error && <Callout intent="danger" title={error} />}
      <SendButton labelMessage={submitLabel} />
    </View>
  )
}

const styles = StyleSheet.create({
  // At the end of the page, if it is higher than the form.
  section: { marginTop: 'auto', gap: 24 },
})
