import { type PlatformName } from '@zelto/platform/name'
import { type PermissionAnswer } from '@zelto/platform/permissions'
import { type KitMessage } from '../intl/kitMessage'
import { IMAGE_PICKER_MESSAGES as MESSAGES } from './imagePickerMessages'

export const CAMERA_PERMISSION_SHOWN_STORAGE_KEY = 'camera-permission-message-shown'
export const PHOTO_LIBRARY_PERMISSION_SHOWN_STORAGE_KEY = 'photo-library-permission-message-shown'

export interface PictureSource {
  /** Under this key the device remembers that a refusal was explained. */
  storageKey: string
  /** The title and the text of the system's question. */
  title: KitMessage
  reason: KitMessage
  /** For an alert if the phone has no camera or photo library. */
  unavailable: KitMessage
  /** For an alert if asking for the permission has failed. */
  failed: KitMessage
  /** The refusal that is explained each time, even if the caller sets `persistAnswer`. */
  alwaysExplained?: Partial<Record<PlatformName, PermissionAnswer>>
}

/** Where pictures come from, and what people read when the app needs their permission for it. */
export const PICTURE_SOURCES = {
  camera: {
    storageKey: CAMERA_PERMISSION_SHOWN_STORAGE_KEY,
    title: MESSAGES.cameraPermission,
    reason: MESSAGES.cameraExplain,
    unavailable: MESSAGES.noCamera,
    failed: MESSAGES.cameraNotImplementedError,
    // The difference between the two systems is a decision of the design. Neither of them demands it.
    alwaysExplained: { ios: 'blocked', android: 'refused' },
  },
  photoLibrary: {
    storageKey: PHOTO_LIBRARY_PERMISSION_SHOWN_STORAGE_KEY,
    title: MESSAGES.libraryPermission,
    reason: MESSAGES.libraryExplain,
    unavailable: MESSAGES.noLibrary,
    failed: MESSAGES.libraryError,
  },
} satisfies Record<string, PictureSource>
