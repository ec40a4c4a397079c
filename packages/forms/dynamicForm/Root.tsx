import { InputStyleProvider } from '@zelto/ui-kit/components/input/InputStyleProvider'
import { type FormsPackageFormSchema } from '@zelto/wire/formsPackageForm'
import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { FormProvider } from 'react-hook-form'
import { ConnectedFields } from '../ConnectedFields'
import { FocusTargets, useErrorFocus } from '../errorFocus'
import { TranslatedErrors } from '../TranslatedErrors'
import { useLogEvent } from '../useLogEvent'
import { usePages } from '../usePages'
import { useSubmission } from '../useSubmission'
import { DynamicFormContextProvider } from './DynamicFormContext'
import { formRules } from './formRules'
import { generateEventTitle } from './generateEventTitle'
import { usePageCheck } from './pageSchema'
import { usePageForm } from './usePageForm'

/** The host is the component that shows the form: it says which page is shown, and saves the answers. */
export interface RootProps {
  schema: FormsPackageFormSchema
  /** The number of the page to show, from 0. Pages that are hidden by the answers don't count. The host changes it. */
  page?: number
  /** The answers that are known when the form opens. */
  initialValues?: Record<string, unknown>
  /** The main button shows a spinner while the host is busy. */
  isApiLoading?: boolean
  /**
   * Called with all answers so far when the person submits a page. If it rejects, the form shows an error, and the page can be
   * submitted again.
   */
  onSubmit: (values: Record<string, any>, isLastPage: boolean) => unknown
  onGoBack?: () => void
  onSkip?: () => void
  /** Called with the title of each page that is shown, for analytics. */
  onLogEvent?: (event: string) => void
  /** Called with the values of the fields when the form is unmounted. */
  onUnmount?: (values: Record<string, unknown>) => void
  children?: ReactNode
}

/**
 * `DynamicForm.Root`, the outermost component of a form. It holds the answers, and submits them. The parts of the form go inside, and
 * read what they show from `useDynamicFormContext`. Their buttons call `validateAndSubmit`.
 */
export const Root = ({
  schema,
  page: visibleIndex = 0,
  initialValues,
  isApiLoading = false,
  onSubmit,
  onGoBack,
  onSkip,
  onLogEvent,
  onUnmount,
  children,
}: RootProps) => {
  const pages = usePages({ pages: schema.pages, visibleIndex, initialValues, rules: formRules })
  // `visit` is another number each time that a page is shown. The fields, the errors and the submit belong to one visit.
  const { page, visit } = pages
  const findErrors = usePageCheck(page)
  const form = usePageForm({ visit, readValues: pages.readValues, findErrors })

  const submission = useSubmission(visit, (values: Record<string, unknown>) =>
    pages.submit(values, (allAnswers, isLastPage) => onSubmit(allAnswers, isLastPage)),
  )
  const { focusTargets, focusFirstError } = useErrorFocus(findErrors)
  const validateAndSubmit = () => void form.handleSubmit(submission.submit, () => focusFirstError(form))()

  const formEventTitle = generateEventTitle(schema.heading)
  useLogEvent(formEventTitle, onLogEvent)

  const reportUnmount = useEffectEvent(() => onUnmount?.(form.getValues()))
  useEffect(() => () => reportUnmount(), [])

  return (
    <DynamicFormContextProvider
      value={{
        schema,
        formType: schema.type ?? 'questionnaire',
        formEventTitle,
        currentPage: page,
        visit,
        pageData: { page: visibleIndex, pageCount: pages.pageCount },
        validateAndSubmit,
        // Submits without a check. Only websites with a button of their own use it.
        formOnSubmit: submission.submit,
        formContext: form,
        formValues: pages.submitted,
        isSubmitting: submission.isSubmitting,
        hasApiError: !!submission.refusal,
        isApiLoading,
        onGoBack,
        onSkip,
        onLogEvent,
      }}
    >
      <FormProvider {...form}>
        <ConnectedFields connect={pages.connectFields} />
        <TranslatedErrors validate={findErrors} />
        <FocusTargets value={focusTargets}>
          <InputStyleProvider variant={schema.inputStyle}>{children}</InputStyleProvider>
        </FocusTargets>
      </FormProvider>
    </DynamicFormContextProvider>
  )
}
