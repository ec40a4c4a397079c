import { useTheme } from '@zelto/components/styled'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type Submission } from '@zelto/forms/savePage'
import { type DraftProps } from '@zelto/forms/useAnswerState'
import { useLogEvent } from '@zelto/forms/useLogEvent'
import { usePages } from '@zelto/forms/usePages'
import { usePageStart } from '@zelto/forms/usePageStart'
import { useScreenChecks } from '@zelto/forms/useScreenChecks'
import { platformName } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'
import { noop } from '@zelto/utils/noop'
import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { View } from 'react-native'
import { DynamicFormPage } from './DynamicFormPage'
import { findMessage, formRules } from './formRules'
import { generateInterpolationValues } from './interpolation'
import { MainHeader } from './MainHeader'
import { toHumanReadable } from './toHumanReadable'

export { type Submission }

/** The host is the component that shows the form: it says which page is shown, and saves the answers. */
export interface DynamicFormProps extends DraftProps {
  schema: DynamicFormSchema
  /** The number of the page to show, from 0. Pages that are hidden by the answers don't count. The host changes it. */
  page: number
  /** The answers that the server has when the form opens. Later changes of this property are ignored. */
  initialValues?: Record<string, unknown>
  /**
   * Called with all answers so far when the person submits a page. If it rejects, the page shows an error, and can be submitted
   * again. A host that shows the next page although the save has failed resolves with false: the answers are sent again with
   * the next page.
   */
  onSubmit: (values: Record<string, any>, isLastPage: boolean, submission: Submission) => Promise<unknown>
  onGoBack?: () => void
  onSkip?: () => void
  /** The submit button shows a spinner while the host is busy. */
  isApiLoading?: boolean
  /** An error that the host wants to show: the key of a message, or a text. */
  externalErrorMessageKey?: string
  /** Hides the heading of the form, which only the websites show. The app sets this, because it may run in a browser, too. */
  isMobile?: boolean
  /** Called with the titles of the form and of each page that is shown, for analytics. */
  sendAmplitudeLogEvent?: (event: string) => void
  testID?: string
}

/** The heading of the whole form, shown above its pages. */
const FormHeading = ({ schema }: { schema: DynamicFormSchema }) => {
  const { isScreenSmall } = useScreenChecks()
  const message = findMessage(schema.heading)
  const text = useMessageText(message, generateInterpolationValues({}, schema.interpolation))
  const theme = useTheme()
  return message ? (
    <MainHeader $isScreenSmall={isScreenSmall} style={{ marginBottom: theme.dynamicFormsPageInfoSpacing }}>
      {text}
    </MainHeader>
  ) : null
}

/** Takes the place of a page if the form has none with the number that the host asks for. */
const NoPage = () => (
  <TessorBody color="danger" style={{ textAlign: 'center' }}>
    {useMessageText(messages.noPageExists)}
  </TessorBody>
)

/** Shows a form that a server has written, one page at a time. */
export const DynamicForm = ({
  schema,
  page: visibleIndex,
  initialValues,
  draft,
  onChange,
  onSubmit,
  onGoBack = noop,
  onSkip = noop,
  isApiLoading = false,
  externalErrorMessageKey = '',
  isMobile = platformName !== 'web',
  sendAmplitudeLogEvent = noop,
  testID,
}: DynamicFormProps) => {
  const pages = usePages({
    pages: schema.pages,
    visibleIndex,
    initialValues,
    draft,
    onChange,
    rules: formRules,
  })
  const { page, visit } = pages
  const title = `${schema.formTitle || toHumanReadable(schema.heading)} Form`
  useLogEvent(title, sendAmplitudeLogEvent)
  const { style, ...pageStart } = usePageStart(visit)
  return (
    <View key={visit} {...pageStart} style={[style, { flexGrow: 1 }]} testID={testID}>
      {!isMobile && <FormHeading schema={schema} />}
      {page ? (
        <DynamicFormPage
          formState={pages}
          {...{ visibleIndex, onSubmit, onGoBack, onSkip }}
          {...{ isApiLoading, externalErrorMessageKey, sendAmplitudeLogEvent }}
          schema={page}
          formTitle={title}
          isSkipAllShown={schema.hideSkipAllButton === false}
          showPageNumber={!!schema.showPageNumber}
        />
      ) : (
        <NoPage />
      )}
    </View>
  )
}
