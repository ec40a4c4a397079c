import { Flex } from '../../core/layout'
import { useImagePicker } from '../../hooks/useImagePicker'
import { useSinglePress } from '../../hooks/useSinglePress'
import { kitMessage } from '../../intl/kitMessage'
import { Button } from '../button/Button'

const MESSAGES = {
  takePicture: kitMessage('fe13ZC', 'Take picture'),
  uploadPicture: kitMessage('x4G2hS', 'Upload from library'),
}

export interface ImagePickerControlsProps {
  disabled?: boolean
  /** Called with the address of the picture. */
  onChange: (uri: string) => void
  /** These are called at the press of a button, before the camera or the library opens. */
  onLaunchCamera?: () => void
  onSelectImage?: () => void
}

/** Two buttons: one takes a picture, the other chooses one from the photo library. */
export const ImagePickerControls = ({
  disabled = false,
  onChange,
  onLaunchCamera,
  onSelectImage,
}: ImagePickerControlsProps) => {
  const { openCamera, openPhotoLibrary } = useImagePicker(([picture]) => {
    if (picture?.uri) onChange(picture.uri)
  })
  const takePicture = useSinglePress(() => {
    onLaunchCamera?.()
    void openCamera()
  })
  const choosePicture = useSinglePress(() => {
    onSelectImage?.()
    void openPhotoLibrary()
  })
  const state = disabled ? 'disabled' : 'default'
  return (
    <Flex direction="column" gap={2}>
      <Button variant="outline" state={state} text={MESSAGES.takePicture} onPress={takePicture} />
      <Button variant="outline" state={state} text={MESSAGES.uploadPicture} onPress={choosePicture} />
    </Flex>
  )
}
