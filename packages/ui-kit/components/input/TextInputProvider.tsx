import { type ReactNode, useId, useMemo } from 'react'
import { type TextStyle } from 'react-native'
import { createParts } from '../../behaviour/createParts'
import { colors, fonts, spacing } from '../../core/tokens'
import { type FieldProps } from './FormWrapper'
import { getInputSizeContext, mapVariantToInputScale } from './inputSizes'
import { getBackgroundColor, getBorder, useInputState } from './inputState'

interface SharedProps extends FieldProps {
  disabled?: boolean
}

/** Everything that the parts of one text field need to know. */
const useFieldContext = ({ disabled, error, helperText, label, required, variant }: SharedProps) => {
  const [state, send] = useInputState(error, disabled)
  const id = useId()
  return useMemo(() => {
    const fontScale = fonts.scales[mapVariantToInputScale(variant)]
    const sizeContext = getInputSizeContext(variant)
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
      helperText,
      label,
      required,
      variant,
      /** Decides the colours of the field. */
      state,
      sendFocus: () => send('FOCUS'),
      sendBlur: () => send('BLUR'),
      // By these ids the text input refers to the texts around it, for screen readers.
      labelId: `${id}label`,
      helperId: `${id}helper`,
      errorId: `${id}error`,
      fontScale,
      iconSizes: { width: fontScale.fontSize, height: fontScale.fontSize },
      inputStyles,
      sizeContext,
      /** For the box around the text. Its paddings are units of the spacing scale, its height is points. */
      wrapStyles: {
        ...sizeContext,
        height: spacing(sizeContext.height),
        backgroundColor: getBackgroundColor(state),
        ...getBorder(state),
      },
    }
  }, [disabled, error, helperText, label, required, variant, state, send, id])
}

const [Provider, useTextInputContext] = createParts<ReturnType<typeof useFieldContext>>(
  'You cannot consume TextInputContext without a `TextInputBase.Provider` as a parent component',
)
export { useTextInputContext }

/** Belongs around the parts of one text field, which read what it is given by `useTextInputContext`. */
export const TextInputProvider = ({ children, ...shared }: SharedProps & { children?: ReactNode }) => (
  <Provider value={useFieldContext(shared)}>{children}</Provider>
)
