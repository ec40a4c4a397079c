import { Form } from '@zelto/components/forms/Form'
import { FormChanges } from '@zelto/components/forms/FormChanges'
import { Callout } from '@zelto/components/notices/Callout'
import { ConnectedFields } from '@zelto/forms/ConnectedFields'
import { createPageCheck } from '@zelto/forms/engine/answerErrors'
import { focusFirstError, FocusTargets } from '@zelto/forms/focusTargets'
import { CHANGED_ELSEWHERE } from '@zelto/forms/savePage'
import { TranslatedErrors } from '@zelto/forms/TranslatedErrors'
import { useLogEvent } from '@zelto/forms/useLogEvent'
import { type usePages } from '@zelto/forms/usePages'
import { usePageStart } from '@zelto/forms/usePageStart'
import { useSubmission } from '@zelto/forms/useSubmission'
import { useValidationLocale } from '@zelto/forms/useValidationLocale'
import { platformName } from '@zelto/platform/name'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { messages } from '@zelto/translations/messages'
import { ProgressBar } from '@zelto/ui-kit/components/display/ProgressBar'
import { type DynamicFormPageSchema, type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ActionButtons } from './ActionButtons'
import { type DynamicFormProps } from './DynamicForm'
import { DynamicFormSection } from './DynamicFormSection'
import { formRules } from './formRules'
import { getErrorMessageKeyFromStatusCode } from './getErrorMessageKeyFromStatusCode'
import { IsSubmitting } from './IsSubmitting'
import { PageDots } from './PageDots'
import { PageHeader } from './PageHeader'
import { PageNotices } from './PageNotices'
import { toHumanReadable } from './toHumanReadable'

const styles = StyleSheet.create({
  progress: { marginBottom: 24 },
  notice: { marginBottom: 24 },
  card: { borderRadius: 10 },
})

/** Says that another device has changed answers on this page, so that the person has to check them before they are sent. */
const ChangedElsewhere = () => (
  // Leads people here from the button at the end of the page, as at the start of another page.
  <View {...usePageStart(1)}>
    <Callout intent="warning" description={messages.answersChangedElsewhere} style={styles.notice} />
  </View>
)

type PropsOfForm =
  | 'onSubmit'
  | 'onGoBack'
  | 'onSkip'
  | 'isApiLoading'
  | 'externalErrorMessageKey'
  | 'sendAmplitudeLogEvent'

interface Props extends Required<Pick<DynamicFormProps, PropsOfForm>> {
  schema: DynamicFormPageSchema
  /** The number of the page among the visible ones, from 0. */
  index: number
  pages: ReturnType<typeof usePages<DynamicFormQuestionSchema, DynamicFormPageSchema>>
  /** The name of the form in analytics. */
  formTitle: string
  isSkipAllShown: boolean
  showPageNumber: boolean
}

/**
 * One page of a form, from its progress bar to its buttons. Each visit to a page needs another `key`, since fields, errors and the state of
 * a submit belong to one visit.
 */
export const DynamicFormPage = ({
  schema,
  index,
  pages,
  formTitle,
  isSkipAllShown,
  showPageNumber,
  onSubmit,
  onGoBack,
  onSkip,
  isApiLoading,
  externalErrorMessageKey,
  sendAmplitudeLogEvent,
}: Props) => {
  const { visit, pageCount, readValues, connectFields, notifyHost } = pages
  const [initialValues] = useState(readValues)
  const texts = useValidationLocale()
  const findErrors = useMemo(() => createPageCheck(schema, formRules, texts), [schema, texts])
  const focusTargets = useRef(new Map<string, () => void>())

  const { submit, isSubmitting, refusal } = useSubmission(visit, (values: Record<string, unknown>) =>
    pages.submit(values, onSubmit),
  )
  const isChangedElsewhere = refusal?.reason === CHANGED_ELSEWHERE
  const failure = isChangedElsewhere ? undefined : refusal
  const failureKey =
    failure && getErrorMessageKeyFromStatusCode((failure.reason as { status?: number } | undefined)?.status)

  const pageTitle = schema.pageTitle || toHumanReadable(schema.heading) || '?'
  useLogEvent(`${formTitle} - ${pageTitle} Page`, sendAmplitudeLogEvent)

  return (
    <Form
      initialValues={initialValues}
      validate={findErrors}
      onSubmit={submit}
      onInvalid={form => focusFirstError(form, findErrors(form.getValues()), focusTargets)}
    >
      <ConnectedFields connect={connectFields} />
      <TranslatedErrors validate={findErrors} />
      <FormChanges onChange={notifyHost} />
      {schema.initialProgressPercentage !== undefined && (
        <View style={styles.progress}>
          <ProgressBar percent={schema.initialProgressPercentage} />
        </View>
      )}
      <View
        testID={schema.testId && `dynamic-form-${schema.testId}-page`}
        style={platformName === 'web' && styles.card}
      >
        {isChangedElsewhere && <ChangedElsewhere />}
        <PageHeader page={schema} />
        <FocusTargets value={focusTargets}>
          <IsSubmitting value={isSubmitting}>
            {schema.sections.map((section, sectionIndex) => (
              // Sections have no name, and their order never changes.
              <DynamicFormSection key={sectionIndex} schema={section} />
            ))}
          </IsSubmitting>
        </FocusTargets>
        <PageNotices error={externalErrorMessageKey || failureKey} />
        {showPageNumber && <PageDots count={pageCount} current={index} />}
        <ActionButtons
          {...{ schema, isSkipAllShown, isSubmitting, onGoBack, onSkip }}
          isFirstPage={index === 0}
          // By the answers that were submitted. Those on this page may still add a page, so "Submit" can lead to another one.
          isLastPage={index === pageCount - 1}
          isLoading={isApiLoading}
        />
      </View>
      {/* The shield ignores presses for a moment after it is mounted, and another key mounts it anew. When a submit begins or ends, a notice
          or another page may appear right under the finger, and the second press of a double press would hit it. */}
      <DoublePressShield key={String(isSubmitting)} />
    </Form>
  )
}
