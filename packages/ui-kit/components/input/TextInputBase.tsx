import { enterBehavior } from '@zelto/platform/keyboard'
import { type ReactNode, type Ref } from 'react'
import {
  TextInput as PlatformInput,
  type TextInputProps as PlatformInputProps,
  type TextStyle,
} from 'react-native'
import { fieldAccessibility } from '../../behaviour/text/fieldAccessibility'
import { MaskedTextInput } from '../../behaviour/text/MaskedTextInput'
import { Flex, FlexItem } from '../../core/layout'
import { borderWidths, colors, spacing } from '../../core/tokens'
import { Icon, type IconProps } from '../../icons/Icon'
import { type KitIconName } from '../../icons/iconComponents'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { type FieldProps, FormWrapper } from './FormWrapper'
import { TextInputProvider, useTextInputContext } from './TextInputProvider'

/** The label, the helper text and the error around a field. */
const Frame = ({ children }: { children?: ReactNode }) => {
  const { label, helperText, error, required, variant, labelId, helperId, errorId } = useTextInputContext()
  return (
    <FormWrapper {...{ label, helperText, error, required, variant, labelId, helperId, errorId }}>
      {children}
    </FormWrapper>
  )
}

/** The box with the border. It grows with the font. */
const Wrap = ({ children }: { children?: ReactNode }) => {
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

const FieldIcon = ({
  name,
  stroke = 'gray900',
  ...size
}: Pick<IconProps, 'name' | 'stroke' | 'width' | 'height'>) => {
  const { width, height } = useTextInputContext().iconSizes
  const { width: ownWidth = width, height: ownHeight = height } = size
  return <Icon accessibilityHidden name={name} stroke={stroke} width={ownWidth} height={ownHeight} />
}

/** Lays the text over the padding of its box, so that a press anywhere in the box's height reaches it. */
const overPadding = (units: number): TextStyle => ({
  width: '100%',
  marginVertical: -spacing(units),
  paddingVertical: spacing(units) - borderWidths.thin,
  // The box shows the focus. Browsers only hide their own outline if its style is set too.
  outlineStyle: 'solid',
  outlineWidth: 0,
})

interface InputProps extends Omit<PlatformInputProps, 'onChangeText'> {
  /** Each 9 stands for a digit, the other characters are inserted: "99/99/9999". */
  mask?: string
  /** With a mask it also gets the text as it was typed. */
  onChangeText?: (text: string, typed?: string) => void
  ref?: Ref<PlatformInput>
}

const Input = ({ mask, onFocus, onBlur, style, ...rest }: InputProps) => {
  const { disabled, error, label, required, inputStyles, sizeContext, ...field } = useTextInputContext()
  const { formatMessageAccessibility } = useZeltoIntl()
  const shared = {
    ...enterBehavior(),
    ...fieldAccessibility({
      name: formatMessageAccessibility(label) ?? rest.placeholder,
      labelId: label ? field.labelId : undefined,
      hint: formatMessageAccessibility(field.helperText),
      hintId: field.helperId,
      errorId: error ? field.errorId : undefined,
    }),
    'aria-required': required,
    editable: !disabled,
    placeholderTextColor: colors.gray700,
    ...rest,
    style: [inputStyles, overPadding(sizeContext.paddingVertical), style],
    onFocus: (event => {
      if (disabled) return
      field.sendFocus()
      onFocus?.(event)
    }) satisfies PlatformInputProps['onFocus'],
    onBlur: (event => {
      if (disabled) return
      field.sendBlur()
      onBlur?.(event)
    }) satisfies PlatformInputProps['onBlur'],
  }
  return mask ? <MaskedTextInput {...shared} mask={{ pattern: mask }} /> : <PlatformInput {...shared} />
}

interface BoxedInputProps extends FieldProps, InputProps {
  disabled?: boolean
  /** Stand beside the text in the box. */
  before?: ReactNode
  after?: ReactNode
}

/** A whole field with one line of text. */
export const BoxedInput = ({
  disabled = false,
  error,
  helperText,
  label,
  required = false,
  variant = 'large',
  before,
  after,
  ...input
}: BoxedInputProps) => (
  <TextInputProvider {...{ disabled, error, helperText, label, required, variant }}>
    <Frame>
      <Wrap>
        {before}
        <FlexItem grow={1} shrink={1} basis={0}>
          <Input {...input} />
        </FlexItem>
        {after}
      </Wrap>
    </Frame>
  </TextInputProvider>
)

export interface TextInputProps extends Omit<BoxedInputProps, 'before' | 'after'> {
  beforeIcon?: KitIconName
  afterIcon?: KitIconName
}

const WithIcons = ({ beforeIcon, afterIcon, ...field }: TextInputProps) => (
  <BoxedInput
    {...field}
    before={beforeIcon && <FieldIcon name={beforeIcon} />}
    after={afterIcon && <FieldIcon name={afterIcon} />}
  />
)

/** A text field, and the parts from which others are built. */
export const TextInputBase = Object.assign(WithIcons, {
  Provider: TextInputProvider,
  FormWrapper: Frame,
  Wrap,
  Icon: FieldIcon,
  Input,
})

export const TextInput = TextInputBase
