import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import { createContext, type ReactNode, useRef } from 'react'
import { FormProvider, useForm, type UseFormReturn } from 'react-hook-form'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { type ObjectSchema } from 'yup'
import { type FormErrors, formResolver } from './formErrors'

/**
 * Submits the enclosing form: marks every field touched and hands on the values when nothing is wrong with them. Does
 * nothing while that runs, nor at the second press of a double press.
 */
export const SubmitContext = createContext<(() => void) | undefined>(undefined)

export interface FormProps {
  initialValues: Record<string, any>
  /** Gives false, or rejects, if the values were refused: then they can be sent again at once. */
  onSubmit: (values: any) => unknown
  validate?: (values: any) => FormErrors | undefined | Promise<FormErrors | undefined>
  validationSchema?: ObjectSchema<any>
  /** Resets the form when the initial values change. */
  enableReinitialize?: boolean
  /** Called if a submit finds errors. Without it the wrong field that was shown first gets the focus. */
  onInvalid?: (form: UseFormReturn) => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Holds the values, the touched fields and the errors of the fields inside it. */
export const Form = ({
  initialValues,
  onSubmit,
  validate,
  validationSchema,
  enableReinitialize = false,
  onInvalid,
  style,
  children,
}: FormProps) => {
  const form = useForm({
    defaultValues: initialValues,
    values: enableReinitialize ? initialValues : undefined,
    // `useField` validates the whole form after each change instead.
    reValidateMode: 'onSubmit',
    shouldFocusError: !onInvalid,
    resolver: formResolver(validationSchema, validate),
  })
  const isSending = useRef(false)
  const submit = async () => {
    if (isSending.current) return
    isSending.current = true
    let isSent = false
    try {
      // Only the fields on show: one that comes later has not been touched.
      await form.trigger(undefined, { shouldTouch: true })
      await form.handleSubmit(
        async values => {
          isSent = (await onSubmit(values)) !== false
        },
        () => onInvalid?.(form),
      )()
    } finally {
      const end = () => {
        isSending.current = false
      }
      // The answer may be there before the second press of a double press.
      if (isSent) setTimeout(end, DOUBLE_PRESS_MS)
      else end()
    }
  }
  return (
    <FormProvider {...form}>
      <SubmitContext value={() => void submit()}>
        <View style={style}>{children}</View>
      </SubmitContext>
    </FormProvider>
  )
}
