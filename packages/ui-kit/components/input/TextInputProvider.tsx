import { type ReactNode, useId, useMemo } from 'react'
import { type TextStyle } from 'react-native'
import { createParts } from '../../behaviour/createParts'
import { colors, fonts, spacing } from '../../core/tokens'
import { type FieldProps } from './FormWrapper'
import { getInputSizeContext, mapVariantToInputScale } from './inputSizes'
import { backgroundOf, getBorderColor, useInputState } from './inputState'

interface TextInputProviderProps extends FieldProps {
  disabled?: boolean
  children?: ReactNode
}

type InputEvents = ReturnType<typeof useInputState>[1]

const contextOf = (
  { disabled, error, helperText, label, required, variant }: TextInputProviderProps,
  state: Parameters<typeof getBorderColor>[0],
  send: InputEvents,
  id: string,
) => {
  const fontScale = fonts.scales[mapVariantToInputScale(variant)]
  const sizeContext = getInputSizeContext(variant)
  const { height, ...paddings } = sizeContext
  const inputStyles: TextStyle = {
    color: colors.gray900,
    margin: 0,
    padding: 0,
    overflow: 'hidden',
    ...fontScale,
    fontFamily: fonts.family.standard,
  }
  return {
    disabled,
    error,
    fontScale,
    helperText,
    iconSizes: { width: fontScale.fontSize, height: fontScale.fontSize },
    inputStyles,
    label,
    required,
    sendBlur: () => send('BLUR'),
    sendFocus: () => send('FOCUS'),
    sizeContext,
    wrapStyles: {
      backgroundColor: backgroundOf(state),
      borderColor: getBorderColor(state),
      height: spacing(height),
      ...paddings,
    },
    variant,
    labelId: `${id}label`,
    helperId: `${id}helper`,
    errorId: `${id}error`,
  }
}

const [Provider, useTextInputContext] = createParts<ReturnType<typeof contextOf>>(
  'You cannot consume TextInputContext without a `TextInputBase.Provider` as a parent component',
)
export { useTextInputContext }

/** Gives the parts of one field its texts, its look, and the functions that report its focus. */
export const TextInputProvider = ({ children, ...field }: TextInputProviderProps) => {
  const { disabled, error, helperText, label, required, variant } = field
  const [state, send] = useInputState(error, disabled)
  const id = useId()
  const value = useMemo(
    () => contextOf({ disabled, error, helperText, label, required, variant }, state, send, id),
    [disabled, error, helperText, label, required, variant, state, send, id],
  )
  return <Provider value={value}>{children}</Provider>
}
