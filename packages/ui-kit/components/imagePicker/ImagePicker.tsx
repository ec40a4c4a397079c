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
  /** The address of the picture. The caller keeps it. */
  value?: string
  /** Called when the person removes the picture, after `onChange` with an empty text. */
  onRemoveImage?: () => void
}

/** A field for one picture. It shows the picture, or the buttons that take or choose one. */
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

  const changePicture = (uri: string) => {
    // The pressed button disappears and would take the focus with it. Phones find another place for the focus by
    // themselves.
    if (platformName === 'web') moveFocus(field.current)
    onChange(uri)
  }
  const removePicture = () => {
    changePicture('')
    onRemoveImage?.()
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
            onPress={removePicture}
          />
        </Flex>
      ) : (
        <ImagePickerControls {...controls} onChange={changePicture} />
      )}
    </FormWrapper>
  )
}
