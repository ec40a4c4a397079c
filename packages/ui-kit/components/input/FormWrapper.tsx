import { useAnnounced } from '@zelto/platform/announcements'
import { type ComponentProps } from 'react'
import { Flex, Margin } from '../../core/layout'
import { type KitMessage, kitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { BodyText, Text } from '../text/Text'
import { type InputVariant, mapVariantToInputScale } from './inputSizes'
import { useInputStyleContext } from './InputStyleProvider'

type TextProps = ComponentProps<typeof Text>

const OPTIONAL = kitMessage('d1OgED', '(optional)')

export const Label = ({ variant = 'large', ...rest }: TextProps & { variant?: InputVariant }) => (
  <Text {...rest} typeScale={mapVariantToInputScale(variant)} weight="bold" />
)

/** A text that explains a field. */
export const HelperText = (props: TextProps) => (
  <Text color="gray700" typeScale="caption" weight="light" {...props} />
)

/** A text that says what is wrong with a field. Screen readers announce it when it appears. */
export const ErrorMessage = (props: TextProps) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  const announcement = useAnnounced(formatMessageAccessibility(props.text))
  return <Text {...announcement} color="funcRed700" typeScale="caption" weight="regular" {...props} />
}

/**
 * The label, with an asterisk if the field is required, or "(optional)" if it isn't. The `InputStyleProvider` around the form
 * decides which of these two marks its fields use, if any.
 */
const MarkedLabel = ({ label, required, variant, labelId }: FormWrapperProps) => {
  const markedLabels = useInputStyleContext()
  return (
    <Flex align="baseline" wrap="wrap">
      {/* One text, so that the asterisk follows the last word of a label with several lines. */}
      <Text nativeID={labelId} typeScale={mapVariantToInputScale(variant)}>
        <Label text={label} variant={variant} />
        {markedLabels === 'showRequireds' && required && <BodyText text="*" />}
      </Text>
      {markedLabels === 'showOptionals' && !required && (
        <Margin left={1}>
          <HelperText text={OPTIONAL} />
        </Margin>
      )}
    </Flex>
  )
}

/** What all fields of the kit have in common. */
export interface FieldProps {
  label?: KitMessage
  /** A text that explains the field. */
  helperText?: KitMessage
  /** What is wrong with the field. */
  error?: KitMessage
  required?: boolean
  variant?: InputVariant
}

export interface FormWrapperProps extends FieldProps, Omit<ComponentProps<typeof Flex>, 'wrap'> {
  /** The ids that the three texts get, so that the field can refer to them for screen readers. */
  labelId?: string
  helperId?: string
  errorId?: string
}

/** The frame of a single field: its label and helper text above it, and its error below. */
export const FormWrapper = ({
  label,
  helperText,
  error,
  required = false,
  variant = 'large',
  labelId,
  helperId,
  errorId,
  children: field,
  ...layout
}: FormWrapperProps) => (
  <Flex direction="column" gap={1} {...layout}>
    {(label || helperText) && (
      <Flex direction="column">
        {label && <MarkedLabel {...{ label, required, variant, labelId }} />}
        {helperText && <HelperText nativeID={helperId} text={helperText} />}
      </Flex>
    )}
    {field}
    {error && <ErrorMessage nativeID={errorId} text={error} />}
  </Flex>
)
