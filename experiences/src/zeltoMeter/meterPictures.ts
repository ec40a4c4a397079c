import { box } from '@zelto/icons/box'
import { icon } from '@zelto/icons/icon'

export const MeterFront = icon({
  surface: { viewBox: '0 0 160 160' },
  shapes: [{ x: 42, y: 6, width: 76, height: 148, rx: 26, fill: '#D8DDE6' }],
  properties: box(160, 160),
})

export const MeterBack = icon({
  surface: { viewBox: '0 0 160 160' },
  shapes: [{ x: 42, y: 6, width: 76, height: 148, rx: 26, fill: '#6E808B' }],
  properties: box(160, 160),
})
