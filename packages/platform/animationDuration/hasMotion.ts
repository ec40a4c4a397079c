import { animationDuration } from '.'

/** Whether something may move, for what has no duration of its own. */
export const hasMotion = () => animationDuration(1) > 0
