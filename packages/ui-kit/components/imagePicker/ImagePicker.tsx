import { Flex } from '../../core/layout'
import { kitMessage } from '../../intl/kitMessage'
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
export const ImagePicker = ({ label, required = false, error, value, onRemoveImage, ...controls }: Props) => (
  <FormWrapper {...{ label, required, error }}>
    {value ? (
      <Flex direction="column" gap={2}>
        <Image source={{ uri: value }} width={200} height={200} testID="display-image" />
        <Button
          variant="outline"
          state={controls.disabled ? 'disabled' : 'default'}
          text={MESSAGES.removeButton}
          onPress={() => {
            controls.onChange('')
            onRemoveImage?.()
          }}
        />
      </Flex>
    ) : (
      <ImagePickerControls {...controls} />
    )}
  </FormWrapper>
)
