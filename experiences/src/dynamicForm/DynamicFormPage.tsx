import { Form } from '@zelto/components/forms/Form'
import { FormChanges } from '@zelto/components/forms/FormChanges'
import { ConnectedFields } from '@zelto/forms/ConnectedFields'
import { createPageCheck } from '@zelto/forms/engine/answerErrors'
import { FocusTargets, useErrorFocus } from '@zelto/forms/errorFocus'
import { CHANGED_ELSEWHERE } from '@zelto/forms/savePage'
import { TranslatedErrors } from '@zelto/forms/TranslatedErrors'
import { useLogEvent } from '@zelto/forms/useLogEvent'
import { type usePages } from '@zelto/forms/usePages'
import { useSubmission } from '@zelto/forms/useSubmission'
import { useValidationLocale } from '@zelto/forms/useValidationLocale'
import { platformName } from '@zelto/platform/name'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { ProgressBar } from '@zelto/ui-kit/components/display/ProgressBar'
import { type DynamicFormPageSchema, type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ActionButtons } from './ActionButtons'
import { ChangedElsewhere } from './ChangedElsewhere'
import { contentControls } from './contentControls'
import { type DynamicFormProps } from './DynamicForm'
import { DynamicFormSection } from './DynamicFormSection'
import { formRules } from './formRules'
import { getErrorMessageKeyFromStatusCode } from './getErrorMessageKeyFromStatusCode'
import { IsSubmitting } from './IsSubmitting'
import { PageDots } from './PageDots'
import { PageHeader } from './PageHeader'
import { PageNotices } from './PageNotices'
import { toHumanReadable } from './toHumanReadable'
import { useShownButtons } from './useShownButtons'

const styles = StyleSheet.create({
  progress: { marginBottom: 24 },
  fill: { flexGrow: 1 },
  card: { borderRadius: 10 },
  announcement: { flexGrow: 1, justifyContent: 'center' },
})

/** Finds the message for a failed submit. `reason` is what the host's `onSubmit` has rejected with, normally a response. */
const findErrorKey = (reason: unknown) =>
  getErrorMessageKeyFromStatusCode((reason as { status?: number } | undefined)?.status)

/** Whether a page only announces something, such as the time of a visit. */
const asksNothing = ({ sections }: DynamicFormPageSchema) =>
  sections.every(({ questions }) => questions.every(({ type }) => Object.hasOwn(contentControls, type)))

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
  visibleIndex: number
  /** Keeps the answers of all pages, and submits this one. */
  formState: ReturnType<typeof usePages<DynamicFormQuestionSchema, DynamicFormPageSchema>>
  /** The name of the form in analytics. */
  formTitle: string
  isSkipAllShown: boolean
  showPageNumber: boolean
}

/**
 * One page of a form, with its own fields and errors. So each visit to a page needs another React `key`, also a second visit to
 * the same page.
 */
export const DynamicFormPage = ({
  schema,
  visibleIndex,
  formState,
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
  const pageTitle = schema.pageTitle || toHumanReadable(schema.heading) || '?'
  useLogEvent(`${formTitle} - ${pageTitle} Page`, sendAmplitudeLogEvent)

  const [initialValues] = useState(formState.readValues)
  const texts = useValidationLocale()
  const findErrors = useMemo(() => createPageCheck(schema, formRules, texts), [schema, texts])
  const { focusTargets, focusFirstError } = useErrorFocus(findErrors)

  const { submit, isSubmitting, refusal } = useSubmission(
    formState.visit,
    (values: Record<string, unknown>) => formState.submit(values, onSubmit),
  )
  const isChangedElsewhere = refusal?.reason === CHANGED_ELSEWHERE
  const submitError =
    externalErrorMessageKey || (refusal && !isChangedElsewhere ? findErrorKey(refusal.reason) : undefined)
  const { page, buttons, noteChange } = useShownButtons({
    isSubmitting,
    isRefused: !!refusal,
    error: submitError,
  })

  return (
    <Form
      initialValues={initialValues}
      validate={findErrors}
      onSubmit={submit}
      onInvalid={focusFirstError}
      style={styles.fill}
    >
      <ConnectedFields connect={formState.connectFields} />
      <TranslatedErrors validate={findErrors} />
      <FormChanges
        onChange={() => {
          noteChange()
          formState.notifyHost()
        }}
      />
      {schema.initialProgressPercentage !== undefined && (
        <View style={styles.progress}>
          <ProgressBar percent={schema.initialProgressPercentage} />
        </View>
      )}
      <View
        ref={page}
        testID={schema.testId && `dynamic-form-${schema.testId}-page`}
        style={[styles.fill, platformName === 'web' && styles.card]}
      >
        {isChangedElsewhere && <ChangedElsewhere />}
        <View style={asksNothing(schema) && styles.announcement}>
          <PageHeader page={schema} />
          <FocusTargets value={focusTargets}>
            <IsSubmitting value={isSubmitting}>
              {schema.sections.map((section, sectionIndex) => (
                // Sections have no name, and their order never changes.
                <DynamicFormSection key={sectionIndex} schema={section} />
              ))}
            </IsSubmitting>
          </FocusTargets>
        </View>
        <PageNotices submitError={submitError} />
        {showPageNumber && <PageDots count={formState.pageCount} current={visibleIndex} />}
        <ActionButtons
          ref={buttons}
          {...{ schema, isSkipAllShown, isSubmitting, onGoBack, onSkip }}
          isFirstPage={visibleIndex === 0}
          // By the submitted answers only. Those on this page may still add another page.
          isLastPage={visibleIndex === formState.pageCount - 1}
          isLoading={isApiLoading}
        />
      </View>
      {/* Ignores presses for a moment after it is mounted, and another `key` mounts it again. When a submit begins or ends, a
          notice or another page may appear under the finger, and would get the second press of a double press. */}
      <DoublePressShield key={String(isSubmitting)} />
    </Form>
  )
}
