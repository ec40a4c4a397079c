import type { Camera, CameraVideoProps } from './types'

/** Phones take pictures with the system's camera: see `pictures`. */
export const openCamera: Camera['openCamera'] = async () => {
  throw new Error('Only browsers show the camera inside a page')
}

export const takePhoto: Camera['takePhoto'] = async () => undefined

export const CameraVideo = (_props: CameraVideoProps) => null
