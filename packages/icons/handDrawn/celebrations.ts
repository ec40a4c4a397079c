/*
 * Draws two pictures of success: a balloon among confetti, and a mountain with a flag. Confetti
 * pieces are defined once round 0, 0, then coloured, turned and placed by `confetti`.
 */
import { box } from '../box'
import { icon, type Shape } from '../icon'
import { line } from '../paints'

// Pieces of confetti, drawn round 0, 0. The parts that are turned away let the ground show through.
const streamer = [
  { d: 'M-7.5.2c2.5 0 2.5-4 5-4v4c-2.5 0-2.5 4-5 4z' },
  { d: 'M-2.5-3.8c2.5 0 2.5 4 5 4v4c-2.5 0-2.5-4-5-4z', fillOpacity: 0.65 },
  { d: 'M2.5.2c2.5 0 2.5-4 5-4v4c-2.5 0-2.5 4-5 4z' },
]
/**
 * Both halves share the fold at x = 0, from y = -3.2 to 3.2.
 */
const foldedPaper = [
  { d: 'M-3.8-1.8 0-3.2v6.4l-3.8 1.4z' },
  { d: 'M0-3.2l3.8 1.4v6.4L0 3.2z', fillOpacity: 0.75 },
]

/**
 * SVG applies the last transform first: the piece turns round its own 0, 0 and then moves to `x`,
 * `y`. In the other order it would swing round the corner of the picture. With 14, 17, -35 it is
 * turned 35 degrees anticlockwise and placed at 14, 17.
 */
const confetti = (piece: typeof streamer, fill: string, x: number, y: number, turn: number): Shape => ({
  transform: `translate(${x} ${y}) rotate(${turn})`,
  shapes: piece.map(part => ({ ...part, fill })),
})

const [orange, purple, green] = ['#F78C45', '#B98AD3', '#34BBA1']

/**
 * The confetti comes first, so that the balloon covers it where they meet. The gradient is a
 * circle of radius 1, which its transform stretches to an ellipse, turns, and moves to 52.1, 13.5
 * in the upper part of the balloon.
 */
export const PartyBalloonIcon = icon({
  surface: box(88, 88),
  shapes: [
    {
      clipPath: 'url(#party-balloon-frame)',
      shapes: [
        confetti(streamer, orange, 14, 17, -35),
        confetti(foldedPaper, purple, 24, 6, 20),
        confetti(foldedPaper, green, 8, 36, -20),
        confetti(streamer, purple, 16, 53, 40),
        confetti(foldedPaper, orange, 7, 70, 30),
        confetti(streamer, green, 57, 73, -20),
        confetti(foldedPaper, purple, 73, 67, 25),
        confetti(foldedPaper, orange, 48, 83, -15),
        confetti(foldedPaper, green, 82, 8, 35),
        confetti(streamer, orange, 79, 80, 30),
        {
          d: 'M43.14 62.42c-1 6.01-12 2.04-12.5 8.56-.5 6.43 9.53 3.34 7.55 8.28-2.47 5.92-12.89-5.22-22.77 2.69l.93 1.18c10.12-8.09 20.7 2.77 23.23-3.3 2.02-5.07-7.95-2.16-7.45-8.73.5-6.48 11.5-2.45 12.49-8.44z',
          fill: '#2E4758',
          fillRule: 'evenodd',
        },
        { d: 'M45.77 57.37l-6.14 4.58c2.95-.2 5.77.82 7.89 2.87z', fill: '#3B73B2' },
        {
          d: 'M64.75 5.22c13.62 4.96 19.26 18.71 14.47 31.87-5.64 15.51-23.2 21.35-33.97 21.69-8.03-7.18-17.72-22.94-12.08-38.45 4.79-13.15 17.95-20.07 31.58-15.11z',
          fill: 'url(#party-balloon)',
        },
        {
          d: 'M65.01 4.5c14.05 5.11 19.87 19.25 14.96 32.76-5.8 15.93-23.89 21.91-34.98 22.24-8.28-7.38-18.29-23.59-12.5-39.52 4.92-13.51 18.47-20.6 32.52-15.48zm-.53 1.44c13.21 4.81 18.65 18.18 13.99 30.98-5.49 15.09-22.52 20.8-32.95 21.14-7.78-6.97-17.15-22.29-11.66-37.38 4.65-12.8 17.42-19.54 30.62-14.74z',
          fill: '#3B73B2',
          fillRule: 'evenodd',
        },
        {
          d: 'M52.44 9.79c-15.08 1.96-20.64 20.15-11.71 35.11-2.35-12.56 1.84-27 11.71-35.11z',
          fill: '#68BFFF',
          fillOpacity: 0.75,
        },
      ],
    },
  ],
  definitions: [
    { id: 'party-balloon-frame', clip: [{ width: 88, height: 88 }] },
    {
      id: 'party-balloon',
      cx: 0,
      cy: 0,
      r: 1,
      gradientTransform: 'translate(52.1336 13.5367) rotate(84.1774) scale(48.9551 46.4477)',
      stops: [
        { offset: 0, stopColor: '#73C4FF' },
        { offset: 1, stopColor: '#45AFFD' },
      ],
    },
  ],
})

/**
 * The parts meet by their numbers, so move them together. The high peak's left slope ends at 11.3,
 * 22.25, on the slope of the lower peak in front: 17.5 + 2.8 * 1.7 = 22.26. The wavy line starts
 * and ends on the slopes of the high peak, and the flagpole stands on its top at 18.5, 10.25.
 */
export const MountainSuccessIcon = icon({
  surface: box(32, 32),
  paint: line('#017124', 1.5),
  shapes: [
    'M11.3 22.25 18.5 10.25l11.25 19H2.25L8.5 17.5l5 8.5',
    'M13.6 18.4c1.5 1.9 2.9 1.9 4.4.2 1.6 1.9 3.3 1.9 5.3-.2',
    'M18.5 10.25v-8.5h9.25L25.5 4.4l2.25 2.6H18.5',
  ],
})
