import { showActionSheet } from '@zelto/platform/actionSheet'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import {
  getActionSheetOptions,
  handleActionSheetSelection,
  handleImagePickerError,
} from '../../actions/pictures/imagePicker'
import { uploadUserProfilePhoto } from '../../actions/profile/uploadUserProfilePhoto'
import { useDispatch } from '../../store/hooks'

/** Returns a function that lets the person take or choose a photo for their profile, and uploads it. */
export const useChangePhoto = () => {
  const dispatch = useDispatch()
  return useSinglePress(async () => {
    const choice = await showActionSheet(getActionSheetOptions())
    await handleActionSheetSelection(
      response => {
        const uri = response.assets?.[0]?.uri
        if (uri) void dispatch(uploadUserProfilePhoto(uri))
        else handleImagePickerError(response)
      },
      undefined,
      choice,
    )
  })
}
