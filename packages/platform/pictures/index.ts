import { launchCamera, launchImageLibrary } from 'react-native-image-picker'
import type { CameraOptions, LibraryOptions, PickedPictures } from './types'

export type { CameraOptions, LibraryOptions, PickedPictures } from './types'

/** An iPhone's sheet can be swiped away, which is answered twice, and that ends the app. */
const FULL_SCREEN = { presentationStyle: 'fullScreen' } as const

/** Some calls are never answered. Without an end, photos would stay shut until the next start. */
const PATIENCE_MS = 120_000

/** When the call began that has no answer yet. */
let calledAt = -Infinity

/**
 * While a photo still comes out of the cloud nothing shows it, so people press again. An iPhone would give the photo as the
 * answer to the later call, which then gets a second one, too.
 */
const pick = async (open: () => Promise<PickedPictures>): Promise<PickedPictures> => {
  const now = Date.now()
  if (now - calledAt < PATIENCE_MS) return { didCancel: true }
  calledAt = now
  try {
    return await open()
  } finally {
    if (calledAt === now) calledAt = -Infinity
  }
}

/** Opens the camera. Ask for the permission first. */
export const takePicture = (options: CameraOptions) =>
  pick(() => launchCamera({ ...options, ...FULL_SCREEN }))

/** Opens the photo library. Ask for the permission first. */
export const choosePictures = (options: LibraryOptions) =>
  pick(async () => {
    const picked = await launchImageLibrary({ ...options, ...FULL_SCREEN })
    // A photo that the phone can't get out of the cloud comes as if nothing were wrong, but its file is missing or empty.
    return picked.assets?.some(({ fileSize }) => !fileSize)
      ? { errorCode: 'others', errorMessage: 'The picture has no content' }
      : picked
  })
