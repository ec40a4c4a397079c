import { type OptionPickerProps } from '@zelto/platform/optionPicker'
import { type ReactNode, type Ref } from 'react'
import { type View } from 'react-native'
import { PressTarget } from '../PressTarget'

/** The properties of `OptionPickerTarget`, on all platforms. */
export interface PickerTargetProps<Value extends string | number> extends Omit<
  OptionPickerProps<Value>,
  'style' | 'optionStyle'
> {
  /** Only for iOS: the label of the button that confirms the option on the wheel. */
  doneLabel: string
  testID?: string
  /** The look of the closed field, which usually shows the selected option. */
  children: ReactNode
}

type ButtonProps<Value extends string | number> = Pick<
  PickerTargetProps<Value>,
  'prompt' | 'options' | 'value' | 'disabled' | 'testID' | 'ref' | 'children'
> & { onPress: () => void }

/** The closed field on phones: a button. Screen readers say its prompt and the selected option. */
export const PickerButton = <Value extends string | number>({
  prompt,
  options,
  value,
  ref,
  ...button
}: ButtonProps<Value>) => {
  const selectedOption = options.find(option => option.value === value)
  return (
    <PressTarget
      {...button}
      ref={ref as Ref<View>}
      accessibilityLabel={prompt}
      accessibilityValue={{ text: selectedOption?.label }}
    />
  )
}
