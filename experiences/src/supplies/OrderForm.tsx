import { SendButton } from '@zelto/components/buttons/SendButton'
import { Form, type FormProps } from '@zelto/components/forms/Form'
import { FormChanges } from '@zelto/components/forms/FormChanges'
import { TheirChanges } from '@zelto/components/forms/TheirChanges'
import { Callout } from '@zelto/components/notices/Callout'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { type MessageDescriptor } from '@zelto/translations/message'
import { mergeFields, type Versions } from '@zelto/utils/merge'
import { type ReactNode, useEffect, useId, useRef, useState } from 'react'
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

export type OrderOutcome = 'Success' | 'Error'

/**
 * What was typed into a form: its values (`mine`), and what the back end had at that time (`base`). With both a form that is opened
 * later can tell what the person has changed, and what staff have.
 */
export type OrderDraft = Pick<Versions<object>, 'base' | 'mine'>

/** What the order forms get from their host. */
export interface OrderFormProps<Sent> {
  /** Rejects, or gives 'Error', if nothing was ordered. */
  onSubmit: (sent: Sent) => Promise<unknown>
  onSuccessClose: () => void
  /** What was typed before, and isn't ordered yet. */
  draft?: OrderDraft
  /** Gets all that is typed, so that another form can go on with it. */
  onChange?: (draft: OrderDraft) => void
  /** How an order went whose form was closed before it had an answer. A new form begins with that. */
  outcome?: OrderOutcome
}

interface Props
  extends Pick<FormProps, 'validate'>, Pick<OrderFormProps<never>, 'draft' | 'onChange' | 'outcome'> {
  /** What the back end has, by the fields of the form. Staff may correct it while the form is open. */
  theirs: object
  send: (values: any) => Promise<unknown>
  submitLabel: MessageDescriptor
  errorTitle: MessageDescriptor
  /** Takes the place of the form once the order is placed. */
  success: ReactNode
  children: ReactNode
}

/** A form that orders something. If that fails it keeps what was typed, and says so. */
export const OrderForm = ({
  theirs,
  draft,
  validate,
  onChange,
  outcome,
  send,
  submitLabel,
  errorTitle,
  success,
  children,
}: Props) => {
  /** What the back end had when the form last showed it. `TheirChanges` shows later corrections, and sets this. */
  const baseRef = useRef(theirs)
  const [status, setStatus] = useState<'Default' | OrderOutcome>(outcome ?? 'Default')
  const submit = async (values: object) => {
    setStatus('Default')
    const answer = await send(values).catch(() => 'Error')
    const isOrdered = answer !== 'Error'
    setStatus(isOrdered ? 'Success' : 'Error')
    return isOrdered
  }
  if (status === 'Success') return success
  return (
    <Form
      initialValues={draft ? mergeFields({ ...draft, theirs }) : theirs}
      validate={validate}
      onSubmit={submit}
      style={styles.form}
    >
      {onChange && <FormChanges onChange={mine => onChange({ base: baseRef.current, mine })} />}
      <TheirChanges baseRef={baseRef} theirs={theirs} />
      {children}
      <FormEnd error={status === 'Error' ? errorTitle : undefined} submitLabel={submitLabel} />
    </Form>
  )
}
