/** The app's distances. Components refer to them by their index, the step. */
export const Space = [0, 2, 4, 8, 12, 16, 20, 24, 32, 48] as const

export type SpaceStep = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9
