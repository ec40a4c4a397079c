import { type Direction, directionEnum } from './directionEnum'

/** The size of a 4:3 picture that is as high as the window in landscape, and as wide in portrait. */
export const pictureSize = (direction: Direction, { width, height }: { width: number; height: number }) =>
  direction === directionEnum.LANDSCAPE ? { width: 1.33 * height, height } : { width, height: 0.75 * width }
