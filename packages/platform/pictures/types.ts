export interface PictureOptions {
  mediaType: 'photo'
  /** Of the compressed picture, from 0 to 1. */
  quality: 0.6 | 1
  /** A larger picture is made smaller. */
  maxWidth: number
  maxHeight: number
}

export interface LibraryOptions extends PictureOptions {
  /** How many pictures can be chosen. */
  selectionLimit: 1
}

export interface CameraOptions extends PictureOptions {
  /** Adds the picture to the photo library as well. A browser can't do that. */
  saveToPhotos: boolean
}

/** Without a picture if the person has cancelled, or something went wrong. */
export interface PickedPictures {
  assets?: { uri?: string }[]
  didCancel?: boolean
  errorCode?: 'camera_unavailable' | 'permission' | 'others'
  errorMessage?: string
}
