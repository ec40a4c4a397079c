import { createHash } from 'node:crypto'

const SHORTEST_MS = 30
const LONGEST_MS = 300

/** How many milliseconds a call takes to the server, and its answer back. */
export interface TravelTimes {
  there: number
  back: number
}

/** Two numbers from 0 to 1, always the same ones for the same text. */
const draw = (text: string) => {
  const hash = createHash('sha256').update(text).digest()
  return [hash.readUInt32BE(0) / 2 ** 32, hash.readUInt32BE(4) / 2 ** 32] as const
}

/**
 * Makes a function that says how long a call takes on a phone's line, where calls overtake each other. It needs the name of the call,
 * because the times follow from the seed, the name, and how often there was a call of that name. With a `factor`, the line is that
 * many times slower.
 */
export const makePhoneLine = (seed: string, factor = 1) => {
  const counts = new Map<string, number>()
  return (name: string): TravelTimes => {
    const count = (counts.get(name) ?? 0) + 1
    counts.set(name, count)
    const [length, shareOfWayThere] = draw(`${seed} ${name} ${count}`)
    const whole = factor * (SHORTEST_MS + length * (LONGEST_MS - SHORTEST_MS))
    return { there: whole * shareOfWayThere, back: whole * (1 - shareOfWayThere) }
  }
}
