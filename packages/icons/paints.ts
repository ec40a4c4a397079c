const round = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/** Without a width, the lines inherit that of the Svg element, which is 1 by default. */
export const line = (stroke: string, strokeWidth?: number) =>
  strokeWidth ? { stroke, strokeWidth, ...round } : { stroke, ...round }

export const currentLine = line('currentColor', 1.5)
export const darkLine = line('#24262B', 1.5)
export const blackLine = line('black')

export const solid = { fill: 'currentColor' }

/** A dot that is heavier than the lines of 1.5 beside it. */
export const dot = (x: number, y: number) => ({ d: `M${x} ${y}h.01`, strokeWidth: 2 })
