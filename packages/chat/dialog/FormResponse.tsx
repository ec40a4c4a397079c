import { formResolver, useForm } from '@zelto/forms/formOperations'
import { moveFocus } from '@zelto/platform/keyboardFocus'
import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { IconButton } from '@zelto/ui-kit/components/button/IconButton'
import { Hr } from '@zelto/ui-kit/components/display/Hr'
import { ErrorMessage } from '@zelto/ui-kit/components/input/FormWrapper'
import { Spinner } from '@zelto/ui-kit/components/Spinner'
import { HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { kitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { useZeltoIntl } from '@zelto/ui-kit/intl/useZeltoIntl'
import { type ComponentProps, useEffect, useEffectEvent, useRef, useState } from 'react'
import { View } from 'react-native'
import { type DialogOption, type PromptDataItem } from './AssistantDialog'
import { generateSchema, ResponseFields } from './responseFields'
import { type FormValues } from './useFormDrafts'

export const formResponseMessages = { submitButton: kitMessage('sfez9E', 'Submit') }
const CLOSE = kitMessage('rbrahO', 'Close')

interface Props extends Pick<ComponentProps<typeof ResponseFields>, 'onFocus'> {
  options: DialogOption[]
  /** The title of the form. */
  header?: PromptDataItem
  initialValues?: FormValues
  /** Called with all values after each change. */
  onChange?: (values: FormValues) => void
  onSaveForm: (values: FormValues) => void
  onClose: () => void
  isSubmitting?: boolean
  /** Whether the answers could not be sent. The form then shows an error. */
  hasFailed?: boolean
}

/** The form with which a person answers a prompt of the assistant. While the answers are being sent, it shows a spinner. */
export const FormResponse = ({
  options,
  header,
  initialValues,
  onChange,
  onSaveForm,
  onClose,
  isSubmitting = false,
  hasFailed = false,
  onFocus,
}: Props) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  const requiredText = formatMessageAccessibility(messages.required)
  // The rules are made once: the form of another prompt, with other options, is another `FormResponse`.
  const [schema] = useState(() => generateSchema(options, requiredText))
  const { control, handleSubmit, watch } = useForm<FormValues>({
    defaultValues: initialValues,
    resolver: formResolver(schema),
  })
  const reportChange = useEffectEvent((values: FormValues) => onChange?.(values))
  useEffect(() => {
    const { unsubscribe } = watch(values => reportChange(values))
    return unsubscribe
  }, [watch])

  // The submit button had the focus, and was replaced by the spinner. After a failure, the focus returns to it.
  const submitButton = useRef<View>(null)
  useEffect(() => {
    if (hasFailed) moveFocus(submitButton.current)
  }, [hasFailed])

  if (isSubmitting)
    return (
      <Flex height="100%" align="center" justify="center" testID="loading-spinner">
        {/* Screen readers say "loading spinner" in every language. Websites that share this form may look for the spinner by
            this label, so it's neither translated nor reworded. */}
        <Spinner accessibilityLabel="loading-spinner" />
      </Flex>
    )
  return (
    <Flex direction="column" gap={2}>
      <Flex align="center" justify="space-between" gap={2}>
        <FlexItem shrink={1}>
          <HeadingText size={2} text={header?.text} />
        </FlexItem>
        <IconButton
          name="remove"
          variant="text"
          accessibilityLabel={formatMessageAccessibility(CLOSE)}
          onPress={onClose}
          testID="close-modal-icon"
        />
      </Flex>
      <Hr />
      <ResponseFields options={options} control={control} onFocus={onFocus} />
      {hasFailed && <ErrorMessage text={messages.chatMessageNotSent} />}
      <View>
        <Button
          ref={submitButton}
          text={formResponseMessages.submitButton}
          onPress={() => void handleSubmit(values => onSaveForm(values))()}
          testID="submit-button"
        />
      </View>
    </Flex>
  )
}
