/** Where something is at a share of its time: shifted by points and turned by degrees. */
export interface Place {
  at: number
  x: number
  y: number
  angle: number
}
