import { Form } from '@zelto/components/forms/Form'
import { FormChanges } from '@zelto/components/forms/FormChanges'
import { Callout } from '@zelto/components/notices/Callout'
import { useTheme } from '@zelto/components/styled'
import { Heading } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { focusFirstError, FocusTargets } from '@zelto/forms/focusTargets'
import { PageValues } from '@zelto/forms/PageValues'
import { CHANGED_ELSEWHERE } from '@zelto/forms/sendPage'
import { useLogEvent } from '@zelto/forms/useLogEvent'
import { type usePages } from '@zelto/forms/usePages'
import { usePageStart } from '@zelto/forms/usePageStart'
import { useScreenChecks } from '@zelto/forms/useScreenChecks'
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
import { Descriptions } from './Descriptions'
import { type DynamicFormProps } from './DynamicForm'
import { DynamicFormSection } from './DynamicFormSection'
import { findMessage } from './formRules'
import { getErrorMessageKeyFromStatusCode } from './getErrorMessageKeyFromStatusCode'
import { useInterpolationValues } from './interpolation'
import { IsSubmitting } from './IsSubmitting'
import { PageNotices } from './PageNotices'
import { generateInitialValuesAndValidationSchema } from './pageSchema'
import { toHumanReadable } from './toHumanReadable'

const styles = StyleSheet.create({
  progress: { marginBottom: 24 },
  notice: { marginBottom: 24 },
  card: { borderRadius: 10 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginBottom: 24 },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: '#EBEBEB' },
  currentDot: { backgroundColor: '#70757B' },
})

const PageProgress = ({ percent }: { percent: number }) => (
  <View style={styles.progress}>
    <ProgressBar percent={percent} />
  </View>
)

const PageHeader = ({
  schema: { heading, description, interpolation },
}: {
  schema: DynamicFormPageSchema
}) => {
  const theme = useTheme()
  const { isScreenSmall } = useScreenChecks()
  const values = useInterpolationValues(interpolation)
  const message = findMessage(heading)
  const text = useMessageText(message, values)
  if (!message && !description?.length) return null
  return (
    <View style={{ marginBottom: theme.dynamicFormsPageInfoSpacing }}>
      {message && <Heading size={isScreenSmall ? 2 : 1}>{text}</Heading>}
      <Descriptions
        texts={description ?? []}
        values={values}
        spacing={theme.dynamicFormsPageDescriptionSpacing}
      />
    </View>
  )
}

const PageDots = ({ count, current }: { count: number; current: number }) => (
  <View aria-hidden style={styles.dots}>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={[styles.dot, index === current && styles.currentDot]} />
    ))}
  </View>
)

/** Says why the page wasn't sent. The person has to check it, so it is shown, and read, from here. */
const ChangedElsewhere = () => (
  <View {...usePageStart(1)}>
    <Callout intent="warning" description={messages.answersChangedElsewhere} style={styles.notice} />
  </View>
)

type Pages = ReturnType<typeof usePages<DynamicFormQuestionSchema, DynamicFormPageSchema>>

type FromForm =
  | 'onSubmit'
  | 'onGoBack'
  | 'onSkip'
  | 'isApiLoading'
  | 'externalErrorMessageKey'
  | 'sendAmplitudeLogEvent'

interface Props extends Required<Pick<DynamicFormProps, FromForm>> {
  schema: DynamicFormPageSchema
  index: number
  pages: Pages
  /** The name of the form in analytics. */
  formTitle: string
  isSkipAllShown: boolean
  showPageNumber: boolean
}

/** One page of a form, with fields, errors and a submit of its own. */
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
  const { visit, pageCount, readValues, connect, tellChange } = pages
  const texts = useValidationLocale()
  const { formSchema: validate } = useMemo(
    () => generateInitialValuesAndValidationSchema(schema, texts),
    [schema, texts],
  )
  const [initialValues] = useState(readValues)
  const { submit, isSubmitting, refusal } = useSubmission(visit, (values: Record<string, unknown>) =>
    pages.submit(values, onSubmit),
  )
  const focusTargets = useRef(new Map<string, () => void>())
  const title = `${formTitle} - ${schema.pageTitle || toHumanReadable(schema.heading) || '?'} Page`
  useLogEvent(title, sendAmplitudeLogEvent)
  const isChangedElsewhere = refusal?.reason === CHANGED_ELSEWHERE
  const refusalKey =
    refusal && !isChangedElsewhere
      ? getErrorMessageKeyFromStatusCode((refusal.reason as { status?: number } | undefined)?.status)
      : undefined
  return (
    <Form
      initialValues={initialValues}
      validate={validate}
      onSubmit={submit}
      onInvalid={form => focusFirstError(form, validate(form.getValues()), focusTargets)}
    >
      <PageValues connect={connect} validate={validate} />
      <FormChanges onChange={tellChange} />
      {schema.initialProgressPercentage !== undefined && (
        <PageProgress percent={schema.initialProgressPercentage} />
      )}
      <View
        testID={schema.testId && `dynamic-form-${schema.testId}-page`}
        style={platformName === 'web' && styles.card}
      >
        {isChangedElsewhere && <ChangedElsewhere />}
        <PageHeader schema={schema} />
        <FocusTargets value={focusTargets}>
          <IsSubmitting value={isSubmitting}>
            {schema.sections.map((section, place) => (
              // Sections have no name, and their order never changes.
              <DynamicFormSection key={place} schema={section} />
            ))}
          </IsSubmitting>
        </FocusTargets>
        <PageNotices error={externalErrorMessageKey || refusalKey} />
        {showPageNumber && <PageDots count={pageCount} current={index} />}
        {/* Until this page is submitted, nobody knows whether its answers add a page. So the button may say "Submit" before that. */}
        <ActionButtons
          {...{ schema, isSkipAllShown, isSubmitting, onGoBack, onSkip }}
          isFirstPage={index === 0}
          isLastPage={index === pageCount - 1}
          isLoading={isApiLoading}
        />
      </View>
      {/* A new page, or the error of this one, has just come under the finger. */}
      <DoublePressShield key={String(isSubmitting)} />
    </Form>
  )
}
