import { type ReactNode } from 'react'
import { Flex } from '../../core/layout'
import { Icon, type IconProps } from '../../icons/Icon'
import { FormWrapper } from './FormWrapper'
import { useTextInputContext } from './TextInputProvider'

// The parts around the text of a field. They have to stand inside a `TextInputProvider`, which knows the field.

/** The label, the helper text and the error, with the field between them. */
export const FieldFrame = ({ children }: { children?: ReactNode }) => {
  const { label, helperText, error, required, variant, labelId, helperId, errorId } = useTextInputContext()
  return (
    <FormWrapper {...{ label, helperText, error, required, variant, labelId, helperId, errorId }}>
      {children}
    </FormWrapper>
  )
}

/** The box with the border, around the text and its icons. With a larger font it grows. */
export const FieldBox = ({ children }: { children?: ReactNode }) => {
  const { height, ...look } = useTextInputContext().wrapStyles
  return (
    <Flex
      {...look}
      align="center"
      gap={2}
      minHeight={height}
      borderRadius="B"
      borderWidth="thin"
      overflow="hidden"
    >
      {children}
    </Flex>
  )
}

/** An icon beside the text. By default it is as high as the letters. */
export const FieldIcon = ({
  name,
  stroke = 'gray900',
  width,
  height,
}: Pick<IconProps, 'name' | 'stroke' | 'width' | 'height'>) => {
  const { iconSizes } = useTextInputContext()
  return (
    <Icon
      accessibilityHidden
      name={name}
      stroke={stroke}
      width={width ?? iconSizes.width}
      height={height ?? iconSizes.height}
    />
  )
}
