import { formResolver } from '@zelto/components/forms/formErrors'
import { InputStyleProvider } from '@zelto/ui-kit/components/input/InputStyleProvider'
import { type FormsPackageFormSchema } from '@zelto/wire/formsPackageForm'
import { type ReactNode, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import { createFormControl, FormProvider, useForm } from 'react-hook-form'
import { focusFirstError, FocusTargets } from '../focusTargets'
import { PageValues } from '../PageValues'
import { useLogEvent } from '../useLogEvent'
import { usePages } from '../usePages'
import { useSubmission } from '../useSubmission'
import { FormContextProvider } from './FormContext'
import { formRules } from './formRules'
import { generateEventTitle } from './generateEventTitle'
import { useGenerateInitialValuesAndValidationSchema } from './pageSchema'

/** The answers are checked by a function instead. */
const NO_SCHEMA = undefined

export interface RootProps {
  schema: FormsPackageFormSchema
  /** Among the pages on show, from 0. The caller changes it. */
  page?: number
  initialValues?: Record<string, unknown>
  /** While the caller is busy, the main button shows it. */
  isApiLoading?: boolean
  /** Gets all answers so far. If it fails, the form says so and can be sent again. */
  onSubmit: (values: Record<string, any>, isLastPage: boolean) => unknown
  onGoBack?: () => void
  onSkip?: () => void
  /** Called with the names of the pages that are shown. */
  onLogEvent?: (event: string) => void
  /** Called with the values of the fields when the form goes away. */
  onUnmount?: (values: Record<string, unknown>) => void
  children?: ReactNode
}

/**
 * Makes the fields anew for each visit to a page. They begin with what `readValues` gives. `useForm` goes on with the new
 * ones as soon as it gets another `formControl`.
 */
const usePageControl = (visit: number, readValues: () => Record<string, unknown>) => {
  const create = () => ({ visit, ...createFormControl({ defaultValues: readValues() }) })
  const [current, setCurrent] = useState(create)
  if (current.visit === visit) return current.formControl
  const next = create()
  setCurrent(next)
  return next.formControl
}

/** Holds the answers of a form for the parts inside it. */
export const Root = ({
  schema,
  page: index = 0,
  initialValues,
  isApiLoading = false,
  onSubmit,
  onGoBack,
  onSkip,
  onLogEvent,
  onUnmount,
  children,
}: RootProps) => {
  const pages = usePages({ pages: schema.pages, index, initialValues, rules: formRules })
  const { page, visit } = pages
  // A function that gives the errors of the page's answers.
  const { formSchema: validate } = useGenerateInitialValuesAndValidationSchema(page)
  const form = useForm({
    formControl: usePageControl(visit, pages.readValues),
    resolver: useMemo(() => formResolver(NO_SCHEMA, validate), [validate]),
    shouldFocusError: false,
  })
  const submission = useSubmission(visit, (values: Record<string, unknown>) =>
    pages.submit(values, (answers, isLastPage) => onSubmit(answers, isLastPage)),
  )
  const focusTargets = useRef(new Map<string, () => void>())
  const formEventTitle = generateEventTitle(schema.heading)
  useLogEvent(formEventTitle, onLogEvent)

  const tellUnmount = useEffectEvent(() => onUnmount?.(form.getValues()))
  useEffect(() => () => tellUnmount(), [])

  return (
    <FormContextProvider
      value={{
        schema,
        formType: schema.type ?? 'questionnaire',
        formEventTitle,
        currentPage: page,
        visit,
        pageData: { page: index, pageCount: pages.pageCount },
        formContext: form,
        formValues: pages.submitted,
        formOnSubmit: submission.submit,
        checkAndSubmit: () =>
          void form.handleSubmit(submission.submit, () =>
            focusFirstError(form, validate(form.getValues()), focusTargets),
          )(),
        isSubmitting: submission.isSubmitting,
        hasApiError: !!submission.refusal,
        isApiLoading,
        onGoBack,
        onSkip,
        onLogEvent,
      }}
    >
      <FormProvider {...form}>
        <PageValues connect={pages.connect} validate={validate} />
        <FocusTargets value={focusTargets}>
          <InputStyleProvider variant={schema.inputStyle}>{children}</InputStyleProvider>
        </FocusTargets>
      </FormProvider>
    </FormContextProvider>
  )
}
