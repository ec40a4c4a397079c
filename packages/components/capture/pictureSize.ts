import { type Direction, directionEnum } from './directionEnum'

/** The size of a 4:3 picture that fills the window's height in landscape, and the window's width in portrait. */
export const pictureSize = (direction: Direction, { width, height }: { width: number; height: number }) =>
  direction === directionEnum.LANDSCAPE ? { width: 1.33 * height, height } : { width, height: 0.75 * width }
