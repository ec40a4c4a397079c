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

export const HelperText = (props: TextProps & { variant?: InputVariant }) => {
  const { variant: _, ...rest } = props
  return <Text color="gray700" typeScale="caption" weight="light" {...rest} />
}

/** What is wrong with a field. Screen readers announce it when it appears. */
export const ErrorMessage = (props: TextProps) => {
  const announced = useAnnounced(useZeltoIntl().formatMessageAccessibility(props.text))
  return <Text {...announced} color="funcRed700" typeScale="caption" weight="regular" {...props} />
}

/** The label with the mark that the form around the field wants. */
const MarkedLabel = ({ label, required, variant, labelId }: FormWrapperProps) => {
  const marks = useInputStyleContext()
  return (
    <Flex align="baseline" wrap="wrap">
      <Text nativeID={labelId} typeScale={mapVariantToInputScale(variant)}>
        <Label text={label} variant={variant} />
        {marks === 'showRequireds' && required && <BodyText text="*" />}
      </Text>
      {marks === 'showOptionals' && !required && (
        <Margin left={1}>
          <HelperText text={OPTIONAL} />
        </Margin>
      )}
    </Flex>
  )
}

export interface FieldProps {
  label?: KitMessage
  helperText?: KitMessage
  error?: KitMessage
  required?: boolean
  variant?: InputVariant
}

export interface FormWrapperProps extends FieldProps, Omit<ComponentProps<typeof Flex>, 'wrap'> {
  /** The control refers to these texts by their ids. */
  labelId?: string
  helperId?: string
  errorId?: string
}

/** A field or a list of choices between its label and its error. */
export const FormWrapper = ({
  label,
  helperText,
  error,
  required = false,
  variant = 'large',
  labelId,
  helperId,
  errorId,
  children,
  ...rest
}: FormWrapperProps) => (
  <Flex direction="column" gap={1} {...rest}>
    {(label || helperText) && (
      <Flex direction="column">
        {label && <MarkedLabel {...{ label, required, variant, labelId }} />}
        {helperText && <HelperText nativeID={helperId} text={helperText} />}
      </Flex>
    )}
    {children}
    {error && <ErrorMessage nativeID={errorId} text={error} />}
  </Flex>
)
