import { createContext, type ReactNode, type Ref, useImperativeHandle } from 'react'
import { FormProvider, useForm, type UseFormReturn } from 'react-hook-form'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { type ObjectSchema } from 'yup'
import { type FormErrors, formResolver } from './formErrors'
import { useSubmit } from './useSubmit'

/** Submits the enclosing `Form`, for its button and the Enter key of its fields. */
export const SubmitContext = createContext<(() => void) | undefined>(undefined)

export interface FormProps {
  initialValues: Record<string, any>
  /**
   * Called with the values once all fields are valid. If it returns false or rejects, the person can submit again at once.
   * The form shows no error then: the caller has to.
   */
  onSubmit: (values: any) => unknown
  validate?: (values: any) => FormErrors | undefined | Promise<FormErrors | undefined>
  validationSchema?: ObjectSchema<any>
  /** Resets the form each time that `initialValues` change. */
  enableReinitialize?: boolean
  /** Called when a submit finds errors. Without it, the first field with an error gets the focus. */
  onInvalid?: (form: UseFormReturn) => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  /** For code around the form that reads or sets its values. */
  ref?: Ref<UseFormReturn>
}

/** Holds the values and errors of the fields inside it, such as `InputField`, and submits them. */
export const Form = ({
  initialValues,
  onSubmit,
  validate,
  validationSchema,
  enableReinitialize = false,
  onInvalid,
  style,
  children,
  ref,
}: FormProps) => {
  const form = useForm({
    defaultValues: initialValues,
    values: enableReinitialize ? initialValues : undefined,
    // Between submits, `useField` validates the whole form after each change.
    reValidateMode: 'onSubmit',
    shouldFocusError: !onInvalid,
    resolver: formResolver(validationSchema, validate),
  })
  useImperativeHandle(ref, () => form, [form])
  const submit = useSubmit({ form, onSubmit, onInvalid })
  return (
    <FormProvider {...form}>
      <SubmitContext value={() => void submit()}>
        <View style={style}>{children}</View>
      </SubmitContext>
    </FormProvider>
  )
}
