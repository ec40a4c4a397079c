/*
 * Gives `catalog` the English and Spanish wording for choosing a file and for taking, retaking and
 * accepting a photo, with a message for when no camera can be used.
 */
import { catalog } from '../catalog'

/**
 * In each pair English comes first and Spanish second, and position alone tells them apart. The
 * dotted keys are quoted because they are flat names, not nested objects.
 */
export const capture = catalog({
  'filePicker.defaultLabel': ['Select File', 'Seleccionar archivo'],
  'imagecapture.button.exitphoto': ['Back', 'Atrás'],
  'imagecapture.button.takephoto': ['Take Photo', 'Tomar foto'],
  'imagecapture.button.retakephoto': ['Retake photo', 'Tomar otra foto'],
  'imagecapture.button.acceptphoto': ['Accept Photo', 'Aceptar foto'],
  'imagecapture.photo': ['Your photo', 'Su foto'],
  'imagecapture.noCamera': [
    'There is no camera. If your device has one, allow your browser to use it, then try again.',
    'No hay ninguna cámara. Si su dispositivo tiene una, permita que el navegador la use e inténtelo de nuevo.',
  ],
})
