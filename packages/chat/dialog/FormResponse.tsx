import { FormImagePickerInput } from '@zelto/forms/FormImagePickerInput'
import { formResolver, useForm } from '@zelto/forms/formOperations'
import { FormTextArea } from '@zelto/forms/FormTextArea'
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
import { noop } from '@zelto/utils/noop'
import {
  type ComponentProps,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { View } from 'react-native'
import { object, string } from 'yup'
import { type DialogOption, OptionType, type PromptDataItem } from './AssistantDialog'

export const formResponseMessages = { submitButton: kitMessage('sfez9E', 'Submit') }
const CLOSE = kitMessage('rbrahO', 'Close')

const FIELDS: string[] = [OptionType.IMAGE, OptionType.FREETEXT]

/** Only options with a field are checked: nobody could fill in the others. */
export const generateSchema = (options: DialogOption[], requiredText = messages.required.defaultMessage) =>
  object(
    Object.fromEntries(
      options
        .filter(({ optionType }) => FIELDS.includes(optionType))
        .map(({ optionName, required }) => [
          optionName,
          required ? string().trim().required(requiredText) : string(),
        ]),
    ),
  )

type Values = Record<string, string | undefined>

interface Props extends Pick<ComponentProps<typeof FormTextArea>, 'onFocus'> {
  options: DialogOption[]
  /** Heads the form. */
  header?: PromptDataItem
  /** What was typed when the form was open before. */
  initialValues?: Values
  /** Gets all values after each change. */
  onChange?: (values: Values) => void
  onSaveForm: (values: Values) => void
  onClose: () => void
  isSubmitting?: boolean
  /** The answers could not be sent. */
  hasFailed?: boolean
  /** Gets the function that closes the form. */
  ref?: Ref<() => void>
}

/** The form that answers a prompt, with a field for each of its options. */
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
  ref,
}: Props) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  const requiredText = formatMessageAccessibility(messages.required)
  const [schema] = useState(() => generateSchema(options, requiredText))
  const { control, handleSubmit, watch } = useForm<Values>({
    defaultValues: initialValues,
    resolver: formResolver(schema),
  })
  const tellChange = useEffectEvent((values: Values) => onChange?.(values))
  useEffect(() => {
    const { unsubscribe } = watch(values => tellChange(values))
    return unsubscribe
  }, [watch])
  const submitButton = useRef<View>(null)
  // The spinner had taken the place of the button that had the focus.
  useEffect(() => {
    if (hasFailed) moveFocus(submitButton.current)
  }, [hasFailed])
  useImperativeHandle(ref, () => (isSubmitting ? noop : onClose))
  if (isSubmitting)
    return (
      <Flex height="100%" align="center" justify="center" testID="loading-spinner">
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
      {options.map(({ optionName, optionType, optionText, placeholderText, required }) => {
        const field = { control, name: optionName, label: optionText, required }
        if (optionType === OptionType.IMAGE) return <FormImagePickerInput key={optionName} {...field} />
        if (optionType !== OptionType.FREETEXT) return null
        return (
          <FormTextArea
            key={optionName}
            {...field}
            placeholder={placeholderText ?? undefined}
            onFocus={onFocus}
          />
        )
      })}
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
