/*
 * Holds the texts of the camera and photo library dialogs as kit messages, which are turned into
 * strings only when a dialog needs them.
 */
import { kitMessage } from '../intl/kitMessage'

/**
 * `cameraNotImplementedError` appears when asking for the permission throws, `cameraError` when
 * taking the picture fails; for the library, `libraryError` serves both cases. Tests compare some
 * default texts literally, such as "Missing Permission" and "Camera unavailable", so a new wording
 * must be changed there too.
 */
export const IMAGE_PICKER_MESSAGES = {
  ok: kitMessage('yo0WlW', 'OK'),
  cancel: kitMessage('js69XA', 'Cancel'),
  error: kitMessage('LOnC4Z', 'Error'),
  uploadImage: kitMessage('VdtkKl', 'Upload Image'),
  selectImage: kitMessage('2h42Ns', 'Select an image from your device'),
  takePicture: kitMessage('fQRiT1', 'Take picture'),
  uploadFromLibrary: kitMessage('GrSEjb', 'Upload from library'),
  missingPermissions: kitMessage('4M3ZJf', 'Missing Permission'),
  permissionDescription: kitMessage(
    'jZGgkt',
    'Please go to your device settings and turn on the permissions for this app to access your camera and photo library.',
  ),
  openSettings: kitMessage('O+xXvj', 'Open Settings'),
  noCamera: kitMessage('w6kqw+', 'Camera unavailable'),
  cameraPermission: kitMessage('ixXw+a', 'Camera Permission'),
  cameraExplain: kitMessage('YCFWtE', 'This app accesses the camera to enable you to send photos.'),
  cameraError: kitMessage('Rdi6YO', 'Error attempting to open camera'),
  cameraNotImplementedError: kitMessage('fDngKg', 'Camera not available on this platform'),
  libraryPermission: kitMessage('1zPASl', 'Photo library permission'),
  libraryExplain: kitMessage('TApZw9', 'This app accesses the photo library to enable you to send photos.'),
  noLibrary: kitMessage('X3Tw3S', 'Photo library unavailable'),
  libraryError: kitMessage('iVt+5L', 'Error accessing photo library'),
}
