/** How long a modal takes to close, in milliseconds. */
export const MODAL_DISMISS_DURATION = 300

/** Durations in milliseconds, and the bounciness of a spring. */
export const Animation = {
  ANIM_DURATION_QUICK: 50,
  ANIM_DURATION_DEFAULT: 150,
  ANIM_DURATION_SLOW: 300,
  ANIM_BOUNCINESS_LIGHT: 5,
  MODAL_DISMISS_DURATION,
}
