import { createParts } from '@zelto/ui-kit/behaviour/createParts'
import { type FormsPackageFormSchema, type FormsPackagePageSchema } from '@zelto/wire/formsPackageForm'
import { type UseFormReturn } from 'react-hook-form'
import { type PageData } from './extractPageData'

/** What the parts of a form read from its root. */
export interface FormContext {
  schema: FormsPackageFormSchema
  formType: NonNullable<FormsPackageFormSchema['type']>
  /** The name of the form in analytics. */
  formEventTitle: string
  currentPage: FormsPackagePageSchema | undefined
  pageData: PageData
  /** Tells visits to pages apart. */
  visit: number
  /** The fields of the page. */
  formContext: UseFormReturn
  /** The answers that were submitted. */
  formValues: Record<string, unknown>
  /** Hands the page's answers to the caller, one submit at a time. */
  formOnSubmit: (values: Record<string, unknown>) => Promise<unknown>
  /** The same, if nothing is wrong with them. Else the first wrong field gets the focus. */
  checkAndSubmit: () => void
  isSubmitting: boolean
  /** The caller has refused the last submit. */
  hasApiError: boolean
  isApiLoading: boolean
  onGoBack?: () => void
  onSkip?: () => void
  onLogEvent?: (event: string) => void
}

export const [FormContextProvider, useDynamicFormContext] = createParts<FormContext>(
  'This context must be consumed inside of a `DynamicForm.Root` component',
)
