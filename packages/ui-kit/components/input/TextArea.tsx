import { noop } from '@zelto/utils/noop'
import { type ComponentProps, type ReactNode, type Ref, useId, useMemo } from 'react'
import {
  TextInput as PlatformInput,
  type TextInputProps as PlatformInputProps,
  type TextStyle,
  useWindowDimensions,
} from 'react-native'
import { Box, Flex } from '../../core/layout'
import { colors, fonts, mapBorderRadiiValuesToSpacing, spacing } from '../../core/tokens'
import { type FieldProps, FormWrapper } from './FormWrapper'
import { getInputSizeContext, mapVariantToInputScale } from './inputSizes'
import { getBackgroundColor, getBorder, type InputState, useInputState } from './inputState'
import { useInputAccessibility } from './useInputAccessibility'

/**
 * The padding between the border and the text is divided between the border box and the text input in it: this is the
 * part of the box, in units of the spacing scale.
 */
export const HORIZONTAL_PADDING_OFFSET = 0.5
export const VERTICAL_PADDING_OFFSET = 0.5
export const HANDLE_POSITION_OFFSET = 0.5

interface UseTextareaProps {
  disabled?: boolean
  error?: FieldProps['error']
}

/** The state of a text area, which decides its colours, and the handlers that keep it up to date. */
export const useTextarea = ({ disabled = false, error }: UseTextareaProps) => {
  const [state, send] = useInputState(error, disabled)
  const handlers = useMemo(() => ({ onFocus: () => send('FOCUS'), onBlur: () => send('BLUR') }), [send])
  return { handlers, state, send }
}

interface SharedProps extends FieldProps, Omit<PlatformInputProps, 'style'> {
  disabled?: boolean
  /** The height of the text area. A longer text scrolls. */
  numberOfLines?: number
  ref?: Ref<PlatformInput>
}

interface TextAreaBaseProps extends SharedProps {
  inputState: InputState
  /** These two override the styles of the text input and the properties of the box around it. */
  inputStyle?: TextStyle
  borderBoxProps?: ComponentProps<typeof Box>
  /** Stands in the border box after the text. */
  children?: ReactNode
}

/** Draws a text area. Its state comes from the caller: see `useTextarea`. */
export const TextAreaBase = ({
  borderBoxProps,
  children,
  disabled,
  error,
  helperText,
  inputState,
  inputStyle,
  label,
  numberOfLines = 3,
  required = false,
  variant = 'large',
  ...rest
}: TextAreaBaseProps) => {
  const { fontScale } = useWindowDimensions()
  const ids = { labelId: useId(), helperId: useId(), errorId: useId() }
  const { placeholder } = rest
  const accessibilityProps = useInputAccessibility({
    label,
    helperText,
    error,
    required,
    placeholder,
    ...ids,
  })
  const scale = fonts.scales[mapVariantToInputScale(variant)]
  const { paddingHorizontal, paddingVertical } = getInputSizeContext(variant)
  return (
    <Flex childrenGrow={1} childrenShrink={1}>
      <FormWrapper
        {...{ label, helperText, error, required, variant, ...ids }}
        childrenGrow={1}
        childrenShrink={1}
      >
        <Box
          backgroundColor={getBackgroundColor(inputState)}
          {...getBorder(inputState)}
          borderWidth="thin"
          borderRadius="B"
          paddingHorizontal={HORIZONTAL_PADDING_OFFSET}
          paddingVertical={VERTICAL_PADDING_OFFSET}
          width="100%"
          {...borderBoxProps}
        >
          <PlatformInput
            {...accessibilityProps}
            editable={!disabled}
            multiline
            numberOfLines={numberOfLines}
            placeholderTextColor={colors.gray700}
            scrollEnabled
            {...rest}
            style={{
              ...scale,
              fontFamily: fonts.family.standard,
              color: colors.gray900,
              margin: 0,
              paddingHorizontal: spacing(paddingHorizontal - HORIZONTAL_PADDING_OFFSET),
              paddingVertical: spacing(paddingVertical - VERTICAL_PADDING_OFFSET),
              borderRadius: mapBorderRadiiValuesToSpacing('B'),
              // By default a browser makes a text area as wide as 20 letters. With a large font that is wider than the
              // screen.
              width: '100%',
              height: numberOfLines * scale.lineHeight * fontScale,
              textAlignVertical: 'top',
              // The border of the box shows the focus already. Browsers hide their own outline only if its style is set
              // as well.
              outlineStyle: 'solid',
              outlineWidth: 0,
              ...inputStyle,
            }}
          />
          {children}
        </Box>
      </FormWrapper>
    </Flex>
  )
}

interface TextAreaProps extends SharedProps {
  /** Accepted, but without effect: nobody can change the height of a text area. */
  resize?: unknown
}

/** A field for several lines of text. */
export const TextArea = ({
  disabled = false,
  error,
  onBlur = noop,
  onFocus = noop,
  variant = 'large',
  ...rest
}: TextAreaProps) => {
  const { handlers, state } = useTextarea({ disabled, error })
  return (
    <TextAreaBase
      {...rest}
      {...{ disabled, error, variant }}
      inputState={state}
      borderBoxProps={{ paddingVertical: getInputSizeContext(variant).paddingVertical }}
      inputStyle={{ paddingVertical: 0 }}
      onFocus={event => {
        handlers.onFocus()
        onFocus(event)
      }}
      onBlur={event => {
        handlers.onBlur()
        onBlur(event)
      }}
    />
  )
}
