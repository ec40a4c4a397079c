import { isAndroid, isIOS } from '@zelto/platform/name'
import { useAppeared } from '@zelto/platform/navigation'
import { useRef } from 'react'
import {
  requestCameraPermissions,
  requestPhotoLibraryPermissions,
} from '../../actions/pictures/picturePermissions'

const requestPicturePermissions = async () => {
  await requestCameraPermissions()
  await requestPhotoLibraryPermissions()
}

/**
 * Asks for access to the camera and the photo library, so that people can add photos to their posts on the community's web page.
 * Browsers ask by themselves when it is needed.
 */
export const usePicturePermissions = () => {
  const hasAppeared = useRef(false)
  useAppeared(() => {
    const isFirstTime = !hasAppeared.current
    hasAppeared.current = true
    // Android would repeat its question after a refusal, so it is only asked once. iPhones show theirs only once anyway.
    if (isIOS() || (isAndroid() && isFirstTime)) void requestPicturePermissions()
  })
}
