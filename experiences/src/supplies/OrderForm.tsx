import { SendButton } from '@zelto/components/buttons/SendButton'
import { Form, type FormProps } from '@zelto/components/forms/Form'
import { FormChanges } from '@zelto/components/forms/FormChanges'
import { Callout } from '@zelto/components/notices/Callout'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode, useEffect, useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({ form: { gap: 24 } })

interface EndProps {
  /** What has gone wrong with the last try. */
  error: MessageDescriptor | undefined
  submitLabel: MessageDescriptor
}

const FormEnd = ({ error, submitLabel }: EndProps) => {
  const id = useId()
  useEffect(() => {
    if (error) scrollIntoView(id)
  }, [error, id])
  return (
    <View nativeID={id} style={styles.form}>
      {error && <Callout intent="danger" title={error} />}
      <SendButton labelMessage={submitLabel} />
    </View>
  )
}

/** What the order forms get from their host. */
export interface OrderFormProps<Sent> {
  /** Rejects if nothing was ordered. */
  onSubmit: (sent: Sent) => Promise<unknown>
  onSuccessClose: () => void
  /** What was typed before, and isn't ordered yet. */
  draft?: object
  onChange?: (values: object) => void
  /** How an order went whose form was closed before it had an answer. */
  outcome?: 'Success' | 'Error'
}

interface Props
  extends Pick<FormProps, 'initialValues' | 'validate'>, Pick<OrderFormProps<never>, 'onChange' | 'outcome'> {
  send: (values: any) => Promise<unknown>
  submitLabel: MessageDescriptor
  errorTitle: MessageDescriptor
  /** Takes the place of the form once the order is placed. */
  success: ReactNode
  children: ReactNode
}

/** A form that orders something. If that fails it keeps what was typed, and says so. */
export const OrderForm = ({
  initialValues,
  validate,
  onChange,
  outcome,
  send,
  submitLabel,
  errorTitle,
  success,
  children,
}: Props) => {
  const [status, setStatus] = useState<'Default' | 'Success' | 'Error'>(outcome ?? 'Default')
  const submit = async (values: object) => {
    setStatus('Default')
    const isOrdered = await send(values).then(
      () => true,
      () => false,
    )
    setStatus(isOrdered ? 'Success' : 'Error')
    return isOrdered
  }
  if (status === 'Success') return success
  return (
    <Form initialValues={initialValues} validate={validate} onSubmit={submit} style={styles.form}>
      {onChange && <FormChanges onChange={onChange} />}
      {children}
      <FormEnd error={status === 'Error' ? errorTitle : undefined} submitLabel={submitLabel} />
    </Form>
  )
}
