import { Form, type FormProps } from '@zelto/components/forms/Form'
import { FormChanges } from '@zelto/components/forms/FormChanges'
import { useInert } from '@zelto/platform/inert'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { type MessageDescriptor } from '@zelto/translations/message'
import { mergeFields, type Versions } from '@zelto/utils/merge'
import { trimTexts } from '@zelto/utils/texts'
import { isDeepEqual } from '@zelto/utils/values'
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { useFormContext } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { OrderSubmitSection } from './OrderSubmitSection'

export type OrderOutcome = 'Success' | 'Error'

/**
 * What a person has typed without ordering it yet. `mine` are the values of the form, and `base` are the values that were
 * stored at that time. The difference tells what the person has changed.
 */
export type OrderDraft = Pick<Versions<object>, 'base' | 'mine'>

/** The properties that the app passes to each form that orders something. */
export interface OrderFormProps<Order> {
  /** Places the order. Rejects, or resolves with 'Error', if that fails. */
  onSubmit: (order: Order) => Promise<unknown>
  /** Closes the message that replaces the form after a successful order. */
  onSuccessClose: () => void
  /** The draft from an earlier form, if there is one. */
  draft?: OrderDraft
  /** Called with the new draft after each change. */
  onChange?: (draft: OrderDraft) => void
  /** The outcome of an order whose form was closed before the response. The new form starts by showing it. */
  outcome?: OrderOutcome
}

interface Props
  extends Pick<FormProps, 'validate'>, Pick<OrderFormProps<never>, 'draft' | 'onChange' | 'outcome'> {
  /**
   * The values that are stored now. Staff may correct them while the form is open, and the form then shows the correction.
   */
  theirs: object
  /** Places an order with the values of the form. Rejects, or resolves with 'Error', if that fails. */
  send: (values: any) => Promise<unknown>
  submitLabel: MessageDescriptor
  /** The error after a failed order. */
  errorTitle: MessageDescriptor
  /** Replaces the form after a successful order. */
  success: ReactNode
  /** The fields of the form. */
  children: ReactNode
}

/** Resolves to whether the order was placed. `send` has two ways to say that it wasn't: it rejects, or resolves with 'Error'. */
const placeOrder = async (send: Props['send'], values: object) => {
  try {
    return (await send(values)) !== 'Error'
  } catch {
    return false
  }
}

/** Merges corrections by staff into the enclosing form. Fields that the person has changed keep their values. */
const StaffCorrections = ({ theirs }: Pick<Props, 'theirs'>) => {
  const form = useFormContext()
  const baseRef = useRef(theirs)
  const mergeIntoForm = useEffectEvent(() => {
    const mine = form.getValues()
    const merged = mergeFields({ base: baseRef.current, mine, theirs })
    baseRef.current = theirs
    if (isDeepEqual(merged, mine)) return
    form.setValues(merged)
    // Updates the errors of the changed values. Fields that the person hasn't reached yet show none: see `useField`.
    void form.trigger()
  })
  useEffect(() => mergeIntoForm(), [theirs])
  return null
}

/** A form that orders something. If the order fails, it shows an error and keeps what the person has typed. */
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
  // Staff may have corrected the stored values since the draft was written. `StaffCorrections` merges later corrections.
  const [initialValues] = useState(() => (draft ? mergeFields({ ...draft, theirs }) : theirs))

  const [status, setStatus] = useState<'Default' | 'Sending' | OrderOutcome>(outcome ?? 'Default')
  const isSending = status === 'Sending'

  // The fields are locked while the order is being sent: what is changed then wouldn't be ordered.
  const fields = useRef<View>(null)
  useInert(fields, isSending)

  const submit = async (values: object) => {
    hideKeyboard()
    setStatus('Sending')
    const isOrdered = await placeOrder(send, trimTexts(values))
    setStatus(isOrdered ? 'Success' : 'Error')
    return isOrdered
  }

  if (status === 'Success') return success
  return (
    <Form
      initialValues={initialValues}
      validate={values => validate?.(trimTexts(values))}
      onSubmit={submit}
      style={styles.form}
    >
      {/* The next two components show nothing. */}
      {onChange && <FormChanges onChange={mine => onChange({ base: theirs, mine })} />}
      <StaffCorrections theirs={theirs} />
      <View
        ref={fields}
        // Otherwise phones would only create a native view once the fields are locked, and then move all fields into it.
        collapsable={false}
        pointerEvents={isSending ? 'none' : 'auto'}
        aria-hidden={isSending}
        style={styles.fields}
      >
        {children}
      </View>
      <OrderSubmitSection error={status === 'Error' ? errorTitle : undefined} submitLabel={submitLabel} />
    </Form>
  )
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: 24 },
  fields: { gap: 24 },
})
