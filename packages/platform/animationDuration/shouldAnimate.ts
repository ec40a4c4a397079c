import { animationDuration } from './'

/** Whether something may be animated. False for people who have turned on "reduce motion" in the system's settings. */
export const shouldAnimate = () => animationDuration(1) > 0
