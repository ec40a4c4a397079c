import { type BodySize } from '../text/Text'

export type ButtonSize = 'small' | 'medium' | 'large'

interface Measures {
  /** The paddings, in units of the spacing scale. */
  horizontal: number
  vertical: number
  /** The width and height of an icon, in points. */
  icon: number
  label: BodySize
}

export const SIZES: Record<ButtonSize | 'buttonGroup', Measures> = {
  small: { horizontal: 1.5, vertical: 0.5, icon: 16, label: 'small' },
  medium: { horizontal: 2.5, vertical: 1, icon: 20, label: 'medium' },
  large: { horizontal: 3, vertical: 1.5, icon: 28, label: 'large' },
  buttonGroup: { horizontal: 1.5, vertical: 1, icon: 20, label: 'medium' },
}

/** How long a button's colours take to change, in milliseconds. */
export const COLOR_CHANGE = { type: 'timing', duration: 200 } as const
