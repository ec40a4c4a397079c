/*
 * Draws a potted plant with three leaves, surrounded by four blue stars. The pot is built up with
 * the soil between its back and front rim, then come stems, leaves and stars. One leaf and one
 * star are reused, each with its own transform.
 */
import { type Shape } from '../icon'
import { blackLine, line } from '../paints'
import { inTwoSizes } from './inTwoSizes'

/**
 * Drawn twice: black and 2.5 wide below the leaves, then green and 1.2 wide above them. That
 * leaves a black edge of 0.65 on both sides, and the green runs on over the places where leaves
 * are attached.
 */
const stems = 'M24.2 37V25c0-4-3-4.8-3.6-9.2M24.2 26c0-4.8 2-8 5.8-8M23.8 22.2c-1.6-1.4-3.6-1.8-5.8-1.7'
const soil = { cx: 24.2, cy: 37.6, rx: 6.9, ry: 3 }

// The leaf grows from the origin to the right, and is lit from above. All its edges and tones end at the tip.
const lowerEdge = 'C17.6 2 17 3.6 14.8 4.6 12.6 5.6 11.4 5 9.4 6 6.6 7.2 2 6.4 0 0z'
/**
 * The lower edge has no M of its own and continues from the current point, so whatever precedes it
 * must end at the tip, 20 1.4.
 */
const leafEdge = `M0 0C-.5-3.5 2-6.8 5.5-6.6 7.5-6.5 8.6-7.2 10.5-6.8 13-6.4 13.8-4.9 15.6-4.2 18-3.3 19.6-1.5 20 1.4${lowerEdge}`
/**
 * Three tones, each covering a lower part of the one before. The midrib is filled as a closed
 * shape, but only its upper curve gets a line.
 */
const leaf: Shape[] = [
  { d: leafEdge, fill: '#00DD97' },
  {
    d: `M0 0C.2-3 2.5-5.6 5.5-5.4 7.5-5.3 8.6-6 10.3-5.6 12.6-5.2 13.4-3.8 15.2-3.1 17.2-2.3 19-.8 20 1.4${lowerEdge}`,
    fill: '#00B567',
  },
  { d: `M0 0C2.5 4.6 6 5 9 4c2-.8 3.5-.3 5.5-1.3C16.5 1.8 17 1 20 1.4${lowerEdge}`, fill: '#009A44' },
  { d: leafEdge, ...blackLine },
  { d: 'M1.5 0C6-2 12-2 16.5.4 12 1 6 1.6 1.5 0z', fill: '#00892C' },
  { d: 'M1.5 0C6-2 12-2 16.5.4', ...blackLine },
]

/** `centre` is the size of its white centre, as a part of its own. */
const star = (x: number, y: number, radius: number, turn: number, centre = 0.35): Shape => ({
  transform: `translate(${x} ${y}) rotate(${turn}) scale(${radius / 10})`,
  shapes: [
    {
      d: 'M0-10C2.45-2.88 2.88-2.45 10 0 2.88 2.45 2.45 2.88 0 10-2.45 2.88-2.88 2.45-10 0-2.88-2.45-2.45-2.88 0-10z',
      fill: '#00B3FF',
    },
    {
      d: 'M0-10Q3.91-3.91 10 0 3.91 3.91 0 10-3.91 3.91-10 0-3.91-3.91 0-10z',
      transform: `scale(${centre})`,
      fill: 'white',
    },
  ],
})

/**
 * The first leaf is mirrored as well as turned: its tip lands near 3.5 34.4, at the lower left,
 * and its lit edge still faces up. The second is scaled, so its line width is raised to match:
 * 0.79 × .82 ≈ 0.65.
 */
export const [GlowingPlantIcon, GlowingPlantIconLarge] = inTwoSizes(0.65, 79, 80, [
  { d: 'M18.9 40.5l1.4 5.5c.4 1.9 7.4 1.9 7.8 0l1.4-5.5z', fill: '#DC653B', ...blackLine },
  { cx: 24.2, cy: 35.2, rx: 7.7, ry: 3.6, fill: '#B55330', ...blackLine },
  { ...soil, fill: '#823625' },
  {
    d: 'M28.5 34.9c1.6.5 2.6 1.5 2.6 2.7 0 1.2-2 2.2-4.5 2.6.2-1.3 1-1.3 1.2-2.1.1-.7.9-.7.9-1.5s-.5-.9-.2-1.7z',
    fill: '#662515',
  },
  { ...soil, ...blackLine },
  { d: 'M16.5 35.6c0 4.8 15.4 4.8 15.4 0l-.6 4.2c-.5 4.2-13.7 4.2-14.2 0z', fill: '#FD7D50', ...blackLine },

  { d: stems, ...blackLine, strokeWidth: 2.5 },
  { transform: 'matrix(-.77 .64 .64 .77 18 20.5)', shapes: leaf },
  { transform: 'translate(20.6 15.6) rotate(-50) scale(.82)', strokeWidth: 0.79, shapes: leaf },
  { transform: 'translate(30 18) rotate(40)', shapes: leaf },
  { d: stems, ...line('#00B567', 1.2) },
  { d: 'M22.4 36.9c1.4 1 3 1 4.3.3', ...blackLine },

  star(9.7, 8.8, 3.5, 7),
  star(40.1, 32.3, 7.5, 7),
  star(30.1, 3.8, 3.7, 5),
  star(5.4, 18.4, 5, 4, 0.26),
])
