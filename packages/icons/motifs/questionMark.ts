import { dot } from '../paints'

/** A question mark for lines of 1.5, in the middle of a bubble that is 24 wide. */
export const questionMark = ['M9.6 7.6a2.4 2.4 0 1 1 3.4 2.2c-.7.3-1 .8-1 1.5', dot(12, 14)]
