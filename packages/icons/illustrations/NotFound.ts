/*
 * Draws the picture for a search without results, from back to front: clouds, ground shadow,
 * screen with cup, magnifier, face. The order matters, as the half transparent lens and the eyes
 * show what lies below them.
 */
import { icon, type Shape } from '../icon'
import { line } from '../paints'
import { soft } from './soft'

/**
 * The bottom lies at y 0 and the cloud rises into negative y, so scaling leaves its lower end in
 * place. At size 2.4 it measures about 230 by 144.
 */
const edge = { d: 'M18 0a18 18 0 0 1-3-35.7A26 26 0 0 1 62-46a20 20 0 0 1 18 14.5A16 16 0 0 1 80 0z' }

/** 96 by 60, with its lower left end at this place. */
const cloud = (x: number, y: number, size: number, fill: string): Shape => ({
  transform: `translate(${x} ${y}) scale(${size})`,
  shapes: [{ ...edge, fill }, soft(edge, 40, -40, 0.04)],
})

/**
 * The pale glass drawn over it is inset by 9 on each side: 112 + 9 = 121 and 152 - 18 = 134.
 */
const screen = { x: 112, y: 142, width: 152, height: 98, rx: 16 }

/** A search in the clouds, and a screen that found nothing, yet smiles. */
export const NotFound = icon({
  surface: { viewBox: '0 0 376 274' },
  shapes: [
    cloud(66, 168, 2.4, '#4EB9FC'),
    cloud(6, 180, 0.9, '#48B1FC'),
    cloud(284, 186, 0.9, '#4DB7FC'),
    soft({ cx: 202, cy: 264, rx: 136, ry: 9 }, 202, 264, 0.016, 'black'),
    { d: 'M172 238h32l4 26h-40z', fill: '#758497' },
    { ...screen, fill: '#758497' },
    soft(screen, 112, 142, 0.02),
    { x: 121, y: 151, width: 134, height: 80, rx: 9, fill: '#E3F3FE' },
    {
      d: 'M282 230h28v6h4a8 8 0 0 1 0 16h-4v4q0 8-8 8h-12q-8 0-8-8zM310 241v6h4a3 3 0 0 0 0-6z',
      fill: '#8191A2',
    },
    { d: 'M268 104l36 36', ...line('#894C13', 14) },
    { d: 'M272 104l32 32', ...line('#B98A5E', 3) },
    { cx: 238, cy: 74, r: 38, fill: 'white', fillOpacity: 0.4, stroke: '#8191A2', strokeWidth: 9 },
    { d: 'M214 74a24 24 0 0 1 17-23', ...line('white', 6) },
    { d: 'M157 200h4M215 200h4', ...line('#F9C6C4', 9) },
    { d: 'M168 184v2M208 184v2', ...line('black', 9), opacity: 0.65 },
    { d: 'M177 199q11 10 22 0', ...line('black', 4), opacity: 0.65 },
  ],
  properties: { width: 376, height: 274 },
})
