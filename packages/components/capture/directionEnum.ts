/** How a browser window is turned: wider than high, or not. */
export const directionEnum = { LANDSCAPE: 0, PORTRAIT: 1 } as const

export type Direction = (typeof directionEnum)[keyof typeof directionEnum]
