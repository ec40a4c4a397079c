import { chooseFile } from '../fileChooser'
import type { CameraOptions, LibraryOptions, PickedPictures, PictureOptions } from './types'

export type { CameraOptions, LibraryOptions, PickedPictures } from './types'

/** Scales the picture down to the wanted size and compresses it. Returns the address of the result. */
const compress = async (file: File, { quality, maxWidth, maxHeight }: PictureOptions) => {
  const picture = await createImageBitmap(file)
  const scale = Math.min(1, maxWidth / picture.width, maxHeight / picture.height)
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(picture.width * scale)
  canvas.height = Math.round(picture.height * scale)
  const context = canvas.getContext('2d')!
  // JPEG has no transparency: without this, transparent parts would become black.
  context.fillStyle = 'white'
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.drawImage(picture, 0, 0, canvas.width, canvas.height)
  picture.close()
  const compressed = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg', quality))
  if (!compressed) throw new Error('The picture could not be compressed')
  return URL.createObjectURL(compressed)
}

/** Opens the browser's file chooser. With `capture`, phones open the camera on their back instead. */
const openPicker = async (options: PictureOptions, capture?: 'environment'): Promise<PickedPictures> => {
  const file = await chooseFile({ accept: 'image/*', capture })
  if (!file) return { didCancel: true }
  try {
    return { assets: [{ uri: await compress(file, options) }] }
  } catch (error) {
    return { errorCode: 'others', errorMessage: String(error) }
  }
}

export const takePicture = (options: CameraOptions) => openPicker(options, 'environment')

export const choosePicture = (options: LibraryOptions) => openPicker(options)
