/*
 * Holds a blood meter as a list of shapes, without a place or size of its own, for use within a
 * larger icon. The casing is available separately, so that an outline or shadow can follow the
 * same edge.
 */
import { type Shape } from '../icon'
import { blackLine } from '../paints'

export const casing =
  'M4.47 7.18H19.4a4 4 0 0 1 4 4V34.8c0 4.4-6 6-11.47 6S.47 39.2.47 34.8V11.18a4 4 0 0 1 4-4z'
const screen =
  'M4.93 10h14a2 2 0 0 1 2 2v18.3a4.7 4.7 0 0 1-4.7 4.7h-8.6a4.7 4.7 0 0 1-4.7-4.7V12a2 2 0 0 1 2-2z'
const button =
  'M8 31.4h7.86a1.2 1.2 0 0 1 1.18 1.44l-.7 3.3a2 2 0 0 1-1.96 1.6h-4.9a2 2 0 0 1-1.96-1.6l-.7-3.3A1.2 1.2 0 0 1 8 31.4z'

/**
 * Each part is filled, given its lighter or darker tones, and only then outlined. The casing's
 * line ends the list because the white highlight runs along it.
 */
export const bloodMeter: Shape[] = [
  { d: casing, fill: '#D6D9DD' },
  {
    d: 'M4.47 7.18H19a3.6 3.6 0 0 1 3.2 3.8V33.5c0 4.5-6 6.9-13.2 7.2-4-.3-8.53-2-8.53-5.9V11.18a4 4 0 0 1 4-4z',
    fill: '#F2F2F2',
  },
  { d: screen, fill: '#24262B' },
  { d: 'M16 10C9 11 3.9 14.5 2.93 21v-9a2 2 0 0 1 2-2z', fill: '#71757A' },
  { d: screen, ...blackLine },
  { d: button, fill: '#8D949C' },
  { d: 'M7 33h9.86l-.7 3.7H7.7z', fill: '#D6D9DD' },
  { d: 'M8 31.4h7.86a1.2 1.2 0 0 1 1.18 1.44l-.5 2.56H7.32l-.5-2.56A1.2 1.2 0 0 1 8 31.4z', fill: '#F2F2F2' },
  { d: button, ...blackLine },
  {
    d: 'M.5 35V11.2A3.9 3.9 0 0 1 3.4 7.4C2.2 8.8 1.9 10 1.9 12v23c0 1.4.3 2.4 1 3.4C1.2 37.4.5 36.2.5 35z',
    fill: 'white',
  },
  { d: casing, ...blackLine },
]
