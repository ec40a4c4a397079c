import { createContext, type ReactNode } from 'react'
import { FormProvider, useForm, type UseFormReturn } from 'react-hook-form'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { type ObjectSchema } from 'yup'
import { type FormErrors, formResolver } from './formErrors'

/** Submits the enclosing form: marks every field touched and hands on the values when nothing is wrong with them. */
export const SubmitContext = createContext<(() => void) | undefined>(undefined)

export interface FormProps {
  initialValues: Record<string, any>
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
  const submit = async () => {
    // Only the fields on show: one that comes later has not been touched.
    await form.trigger(undefined, { shouldTouch: true })
    await form.handleSubmit(
      values => onSubmit(values),
      () => onInvalid?.(form),
    )()
  }
  return (
    <FormProvider {...form}>
      <SubmitContext value={() => void submit()}>
        <View style={style}>{children}</View>
      </SubmitContext>
    </FormProvider>
  )
}
