/*
 * Draws an open, empty fridge from back to front: shadow, both doors, cabinet, then its inside.
 * One door is drawn twice, the second time mirrored.
 */
import { icon, type Shape } from '../icon'
import { soft } from './soft'

/**
 * Kept as an object because soft takes no plain path text. It spans x 10 to 92. Mirrored by 312 -
 * x it spans 220 to 302, so the cabinet, from 88 to 224, covers both inner edges.
 */
const LIGHT = '#E3E8F1'
const edge = { d: 'M10 24q0-11 11-9l71 13v208l-71 13q-11 2-11-9z' }

/** A door stands open on each side of the cabinet, with three racks. */
const door: Shape[] = [
  { ...edge, fill: '#9F75BB' },
  soft(edge, 92, 60, 0.025),
  { d: 'M22 66l66 6v16l-66-4zM22 124h66v16H22zM22 188l66-6v16l-66 8z', fill: LIGHT, fillOpacity: 0.6 },
]
const inside = { x: 102, y: 26, width: 108, height: 150, rx: 10 }
const drawer = { x: 102, y: 186, width: 108, height: 46, rx: 10 }

export const EmptyFridge = icon({
  surface: { viewBox: '0 0 312 264' },
  shapes: [
    soft({ cx: 156, cy: 250, rx: 150, ry: 12 }, 156, 250, 0.016, 'black'),
    { shapes: door },
    { transform: 'translate(312 0) scale(-1 1)', shapes: door },
    { x: 88, y: 12, width: 136, height: 238, rx: 18, fill: LIGHT },
    { fill: '#AF85C9', fillOpacity: 0.6, shapes: [inside, drawer] },
    soft(inside, 156, 60, 0.06),
    { d: 'M102 76h108v5H102zM102 126h108v5H102z', fill: '#A77DC2', fillOpacity: 0.5 },
    { x: 138, y: 198, width: 36, height: 6, rx: 3, fill: 'white' },
  ],
  properties: { width: 312, height: 264 },
})
