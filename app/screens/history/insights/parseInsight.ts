import { captureException } from '@zelto/platform/crashReporter'
import { type BiomarkerInsight } from '@zelto/wire/graphData'

interface LockedInsight {
  isLocked: true
  /** Whether only readings from the first seven days are missing. The last seven days have some. */
  isMissingBaseline: boolean
}

export interface OpenInsight {
  isLocked: false
  start: string
  end: string
  /** A fall has a minus sign. */
  change: string
  direction?: 'up' | 'down'
}

export type ParsedInsight = LockedInsight | OpenInsight
type Statistic = 'averages' | 'percentInGoalRange'

type Stats = NonNullable<BiomarkerInsight[Statistic]>

const valueOf = (stat?: Stats[keyof Stats] | null) => {
  const value = typeof stat === 'object' ? stat?.value : stat
  if (value != null && !Number.isFinite(value)) throw new Error('A value is not a number')
  return value ?? undefined
}

/**
 * Compares the first seven days of a timeframe with the last seven. Both values are rounded first, so that the change is the difference
 * of the numbers that the person sees.
 */
export const parseInsight = (
  data: BiomarkerInsight | null | undefined,
  statistic: Statistic,
  { unit = '', decimals = 0 } = {},
): ParsedInsight => {
  try {
    const baseline = valueOf(data?.[statistic]?.baseline)
    const current = valueOf(data?.[statistic]?.current)
    if (current === undefined) return { isLocked: true, isMissingBaseline: false }
    if (baseline === undefined) return { isLocked: true, isMissingBaseline: true }
    const scale = 10 ** decimals
    const start = Math.round(baseline * scale)
    const end = Math.round(current * scale)
    const show = (value: number) => (value / scale).toFixed(decimals) + unit
    return {
      isLocked: false,
      start: show(start),
      end: show(end),
      change: show(end - start),
      direction: end === start ? undefined : end > start ? 'up' : 'down',
    }
  } catch (thrown) {
    captureException(new Error(`Insight parseInsight() error: ${(thrown as Error).message}`))
    return { isLocked: true, isMissingBaseline: false }
  }
}
