import { formResolver } from '@zelto/components/forms/formErrors'
import { InputStyleProvider } from '@zelto/ui-kit/components/input/InputStyleProvider'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { type FormsPackageFormSchema } from '@zelto/wire/formsPackageForm'
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react'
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

/** Each visit to a page has fields of its own. */
const usePageControl = (visit: number, create: () => Record<string, unknown>) => {
  const start = () => ({ visit, ...createFormControl({ defaultValues: create() }) })
  const [kept, setKept] = useState(start)
  if (kept.visit === visit) return kept.formControl
  const next = start()
  setKept(next)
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
  const { page, visit, answers, start, resume, leave, take } = pages
  const { formSchema: validate } = useGenerateInitialValuesAndValidationSchema(page)
  const form = useForm({
    formControl: usePageControl(visit, resume),
    resolver: useMemo(() => formResolver(undefined, validate), [validate]),
    shouldFocusError: false,
  })
  const submission = useSubmission(visit, (values: Record<string, unknown>) => onSubmit(values, take(values)))
  const focusTargets = useRef(new Map<string, () => void>())
  const formEventTitle = generateEventTitle(schema.heading)
  useLogEvent(formEventTitle, onLogEvent)

  const latest = useLatest({ form, onUnmount })
  useEffect(
    () => () => {
      // The latest ones are meant: those of the moment at which the form goes away.
      // oxlint-disable-next-line react/exhaustive-deps
      const { form: left, onUnmount: tell } = latest.current
      tell?.(left.getValues())
    },
    [latest],
  )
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
        formValues: answers,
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
        <PageValues key={visit} {...{ start, answers, resume, leave, validate }} />
        <FocusTargets value={focusTargets}>
          <InputStyleProvider variant={schema.inputStyle}>{children}</InputStyleProvider>
        </FocusTargets>
      </FormProvider>
    </FormContextProvider>
  )
}
