import { useTheme } from '@zelto/components/styled'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type Submission } from '@zelto/forms/sendPage'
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

export interface DynamicFormProps extends DraftProps {
  schema: DynamicFormSchema
  /** Among the pages on show, from 0. The host changes it. */
  page: number
  /** What is known already. Later changes aren't followed. */
  initialValues?: Record<string, unknown>
  /**
   * Gets all answers so far. If it fails, the page says so and can be sent again. A host that shows the next page although the
   * save has failed gives false: the next save sends them again.
   */
  onSubmit: (values: Record<string, any>, isLastPage: boolean, submission: Submission) => Promise<unknown>
  onGoBack?: () => void
  onSkip?: () => void
  /** While the host is busy, the submit button shows it. */
  isApiLoading?: boolean
  /** The host's own error for the last submit: a message key, or a text. */
  externalErrorMessageKey?: string
  /** Leaves out the form's own heading. The app sets it, since it runs in browsers, too; the websites show the heading. */
  isMobile?: boolean
  /** Called with the names of the screens that are shown. */
  sendAmplitudeLogEvent?: (event: string) => void
  testID?: string
}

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

const NoPage = () => (
  <TessorBody color="danger" style={{ textAlign: 'center' }}>
    {useMessageText(messages.noPageExists)}
  </TessorBody>
)

/** A form that a server has written, one page at a time. */
export const DynamicForm = ({
  schema,
  page: index,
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
  const pages = usePages({ pages: schema.pages, index, initialValues, draft, onChange, rules: formRules })
  const { page, visit } = pages
  const title = `${schema.formTitle || toHumanReadable(schema.heading)} Form`
  useLogEvent(title, sendAmplitudeLogEvent)
  return (
    <View {...usePageStart(visit)} testID={testID}>
      {!isMobile && <FormHeading schema={schema} />}
      {page ? (
        <DynamicFormPage
          key={visit}
          {...{ pages, index, onSubmit, onGoBack, onSkip }}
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
