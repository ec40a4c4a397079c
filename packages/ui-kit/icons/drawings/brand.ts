import { ring, wordmark } from '@zelto/icons/motifs/logo'
import { brandMark } from '../drawing'

export const brand = {
  'logomark-optical': brandMark(ring(12, 7.5), 24, 24),
  wordmark: brandMark({ transform: 'translate(-2.25 -1.45) scale(.559)', shapes: [wordmark] }, 64, 24),
}
