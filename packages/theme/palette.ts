import { Colors } from './colors'

/** Colours that only the oldest components use. All others use `Colors`. */
export const Palette = {
  oxygen: Colors.oxygenBlue500,
  'oxygen-l3': '#E4EFF5',
  carbon: '#184c69',
  carbonLight: Colors.calciumBlue700,
  carbonDarkest: Colors.calciumBlue900,
  white: Colors.white,
}
