/*
 * Generic words for answers and pickers, plus `x`, whose text is nothing but its slot in both
 * languages.
 */
import { catalog } from '../catalog'

export const primitives = catalog({
  x: ['{x}', '{x}'],
  yes: ['Yes', 'Sí'],
  no: ['No', 'No'],
  none: ['None', 'Ninguno'],
  select: ['Select...', 'Seleccione...'],
})
