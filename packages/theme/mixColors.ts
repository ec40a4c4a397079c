const parse = (color: string) => (color.match(/[\d.]+/g) ?? []).slice(0, 3).map(Number)

/** Moves a colour of the ramps ("rgb(…)") towards another one: 0 leaves it, 1 gives the other one. */
export const mixColors = (color: string, other: string, share: number) => {
  const to = parse(other)
  const mixed = parse(color).map((value, index) => Math.round(value + (to[index]! - value) * share))
  return `rgb(${mixed.join(', ')})`
}

export const withOpacity = (color: string, opacity: number) => `rgba(${parse(color).join(', ')}, ${opacity})`
