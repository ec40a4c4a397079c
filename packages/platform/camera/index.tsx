import type { Camera, CameraVideoProps } from './types'

// Phones take photos with the system's own camera (../pictures). These functions are only there for the types.

export const openCamera: Camera['openCamera'] = async () => {
  throw new Error('Only browsers show the camera inside a page')
}

export const takePhoto: Camera['takePhoto'] = async () => undefined

export const CameraVideo = (_props: CameraVideoProps) => null
