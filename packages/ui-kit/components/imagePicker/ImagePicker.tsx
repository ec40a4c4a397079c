import { moveFocus } from '@zelto/platform/keyboardFocus'
import { platformName } from '@zelto/platform/name'
import { useRef } from 'react'
import { type View } from 'react-native'
import { Flex } from '../../core/layout'
import { kitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'
import { Button } from '../button/Button'
import { Image } from '../display/Image'
import { type FieldProps, FormWrapper } from '../input/FormWrapper'
import { ImagePickerControls, type ImagePickerControlsProps } from './ImagePickerControls'

const MESSAGES = { removeButton: kitMessage('DKqIBS', 'Remove') }

interface Props extends ImagePickerControlsProps, Pick<FieldProps, 'label' | 'required' | 'error'> {
  /** The address of the picture. */
  value?: string
  onRemoveImage?: () => void
}

/** A field for one picture. */
export const ImagePicker = ({
  label,
  required = false,
  error,
  value,
  onChange,
  onRemoveImage,
  ...controls
}: Props) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  const field = useRef<View>(null)
  const change = (uri: string) => {
    // The button that has the focus goes away. Phones move the focus on by themselves.
    if (platformName === 'web') moveFocus(field.current)
    onChange(uri)
  }
  return (
    <FormWrapper
      {...{ label, required, error }}
      ref={field}
      role="group"
      accessibilityLabel={formatMessageAccessibility(label)}
      tabIndex={-1}
    >
      {value ? (
        <Flex direction="column" gap={2}>
          <Image source={{ uri: value }} width={200} height={200} testID="display-image" />
          <Button
            variant="outline"
            state={controls.disabled ? 'disabled' : 'default'}
            text={MESSAGES.removeButton}
            onPress={() => {
              change('')
              onRemoveImage?.()
            }}
          />
        </Flex>
      ) : (
        <ImagePickerControls {...controls} onChange={change} />
      )}
    </FormWrapper>
  )
}
