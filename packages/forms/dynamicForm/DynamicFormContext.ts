import { createParts } from '@zelto/ui-kit/behaviour/createParts'
import { type FormsPackageFormSchema, type FormsPackagePageSchema } from '@zelto/wire/formsPackageForm'
import { type UseFormReturn } from 'react-hook-form'
import { type PageData } from './extractPageData'

/** What `DynamicForm.Root` provides for the parts of a form. */
interface DynamicFormContext {
  schema: FormsPackageFormSchema
  /** A form of the type "content" only informs, and can be skipped. */
  formType: NonNullable<FormsPackageFormSchema['type']>
  /** The name of the form in analytics. */
  formEventTitle: string
  /** The visible page. Undefined if the form has no page with the number that the host asks for. */
  currentPage: FormsPackagePageSchema | undefined
  pageData: PageData
  /** The number of the current visit to a page (`useVisit`). Each visit begins with new fields, without errors. */
  visit: number
  /** Submits the page if it has no errors. Otherwise the first field with an error gets the focus. The buttons call this. */
  validateAndSubmit: () => void
  /** Submits the page with these values, without checking them. Only for a website that adds a button of its own. */
  formOnSubmit: (values: Record<string, unknown>) => Promise<unknown>
  /** The fields of the page, as `useForm` of react-hook-form returns them. */
  formContext: UseFormReturn
  /** The answers of all submitted pages. */
  formValues: Record<string, unknown>
  isSubmitting: boolean
  /** Whether the host has refused the last submit. */
  hasApiError: boolean
  isApiLoading: boolean
  onGoBack?: () => void
  onSkip?: () => void
  onLogEvent?: (event: string) => void
}

export const [DynamicFormContextProvider, useDynamicFormContext] = createParts<DynamicFormContext>(
  'This context must be consumed inside of a `DynamicForm.Root` component',
)
