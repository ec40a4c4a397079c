import { literal } from '../intl/kitMessage'

const message = (id: string, text: string) => ({ id, defaultMessage: [literal(text)] })

export const IMAGE_PICKER_MESSAGES = {
  ok: message('yo0WlW', 'OK'),
  cancel: message('js69XA', 'Cancel'),
  error: message('LOnC4Z', 'Error'),
  uploadImage: message('VdtkKl', 'Upload Image'),
  selectImage: message('2h42Ns', 'Select an image from your device'),
  takePicture: message('fQRiT1', 'Take picture'),
  uploadFromLibrary: message('GrSEjb', 'Upload from library'),
  missingPermissions: message('4M3ZJf', 'Missing Permission'),
  permissionDescription: message(
    'jZGgkt',
    'Please go to your device settings and turn on the permissions for this app to access your camera and photo library.',
  ),
  openSettings: message('O+xXvj', 'Open Settings'),
  noCamera: message('w6kqw+', 'Camera unavailable'),
  cameraPermission: message('ixXw+a', 'Camera Permission'),
  cameraExplain: message('YCFWtE', 'This app accesses the camera to enable you to send photos.'),
  cameraError: message('Rdi6YO', 'Error attempting to open camera'),
  cameraNotImplementedError: message('fDngKg', 'Camera not available on this platform'),
  libraryPermission: message('1zPASl', 'Photo library permission'),
  libraryExplain: message('TApZw9', 'This app accesses the photo library to enable you to send photos.'),
  noLibrary: message('X3Tw3S', 'Photo library unavailable'),
  libraryError: message('iVt+5L', 'Error accessing photo library'),
}
