import { launchCamera, launchImageLibrary } from 'react-native-image-picker'
import type { CameraOptions, LibraryOptions, PickedPictures } from './types'

export type { CameraOptions, LibraryOptions, PickedPictures } from './types'

/** Without it, iOS shows a sheet. When that is swiped away, the library answers the call twice, which crashes the app. */
const FULL_SCREEN = { presentationStyle: 'fullScreen' } as const

/**
 * How long a call can block the next one. On iOS a call is never answered if its window can't open, for example because another one is
 * just closing. Then presses do nothing for this time. A shorter one would end while a large photo is still being downloaded, and that
 * would crash the app (see `openPicker`).
 */
const TIMEOUT_MS = 120_000

/** When the call was made that has no answer yet. */
let pendingSince: number | undefined

/**
 * Opens the camera or the photo library. While another call is pending, the result is the same as if the person had cancelled.
 *
 * A call is still pending while the phone downloads the chosen photo from the cloud. Nothing shows that, so people press again. But
 * on iOS the library only remembers the newest call (`callback` in ImagePickerManager.mm). That call would get the photo, and
 * later a second answer, which crashes the app.
 */
const openPicker = async (launch: () => Promise<PickedPictures>): Promise<PickedPictures> => {
  const now = Date.now()
  if (pendingSince !== undefined && now - pendingSince < TIMEOUT_MS) return { didCancel: true }
  pendingSince = now
  try {
    return await launch()
  } finally {
    // After the time limit, another call may be pending already.
    if (pendingSince === now) pendingSince = undefined
  }
}

/** Opens the camera. Ask for the permission first. */
export const takePicture = (options: CameraOptions) =>
  openPicker(() => launchCamera({ ...options, ...FULL_SCREEN }))

/** Opens the photo library. Ask for the permission first. */
export const choosePicture = (options: LibraryOptions) =>
  openPicker(async () => {
    const picked = await launchImageLibrary({ ...options, ...FULL_SCREEN })
    // If the phone can't download a photo from the cloud, the library reports no error, but the file is missing or empty.
    const isEmpty = picked.assets?.some(({ fileSize }) => !fileSize)
    return isEmpty ? { errorCode: 'others', errorMessage: 'The picture has no content' } : picked
  })
