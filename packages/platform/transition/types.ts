/** Styles that can move to new values. `x` and `y` shift the view without changing the layout. */
export interface TransitionValues {
  backgroundColor?: string
  borderColor?: string
  color?: string
  opacity?: number
  width?: number
  height?: number
  x?: number
  y?: number
  scaleY?: number
}
