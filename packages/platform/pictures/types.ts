export interface PictureOptions {
  mediaType: 'photo'
  /** The quality of the compressed picture, from 0 to 1. */
  quality: 0.6 | 1
  /** A larger picture is scaled down to this size. */
  maxWidth: number
  maxHeight: number
}

export interface LibraryOptions extends PictureOptions {
  /** How many pictures can be chosen. */
  selectionLimit: 1
}

export interface CameraOptions extends PictureOptions {
  /** Whether the photo is also added to the photo library. A browser can't do that. */
  saveToPhotos: boolean
}

/** The pictures are in `assets`. Without that, the person has cancelled, or `errorCode` says what went wrong. */
export interface PickedPictures {
  assets?: { uri?: string }[]
  didCancel?: boolean
  errorCode?: 'camera_unavailable' | 'permission' | 'others'
  errorMessage?: string
}
