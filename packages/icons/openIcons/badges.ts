/*
 * Builds round achievement badges on a canvas of 250 by 200. For a streak, the unit selects the
 * colours of the large disc and the family selects the small emblem at its right; badge puts the
 * disc beneath the shapes it is given. The last three badges skip streak and pass their own white
 * picture to badge.
 */
import { box } from '../box'
import { openIcon, type Shape } from '../icon'
import { drop } from '../motifs/drop'
import { figures, units } from './badgeLettering'

/**
 * The line of 9 is centred on the radius of 85.5, so the ring runs from 81 to 90. With x = 125 the
 * whole disc spans 35 to 215, in the middle of the canvas.
 */
const badge = (disc: string, ring: string, x: number, shapes: Shape[]) =>
  openIcon({
    surface: box(250, 200),
    shapes: [{ cx: x, cy: 100, r: 85.5, fill: disc, stroke: ring, strokeWidth: 9 }, ...shapes],
  })

/**
 * The text colour belongs to the tier, because the light amber disc takes dark lettering while the
 * other two take white.
 */
const grey = { disc: '#8C949D', ring: '#D6D9DD', text: '#fff' }
const slateBlue = { disc: '#5484A4', ring: '#84AAC6', text: '#fff' }
const amber = { disc: '#FCB041', ring: '#FFEACC', text: '#7F3A05' }
/**
 * Keyed by the same words as units, with singular and plural sharing a tier. A new unit needs an
 * entry here too, since streak reads the colours from this table.
 */
const tiers = { DAYS: grey, WEEK: slateBlue, WEEKS: slateBlue, MONTH: amber, MONTHS: amber }

// Both are drawn round 0, 0, to be moved to their place.
const whiteFlame = {
  d:
    'M-3-48C2-28 34-17 34 14 34 34 19 48 0 48S-34 34-34 14C-34 1-28-9-20-18c0 9 4 16 11 19C-14-18-13-35-3-48z' +
    'M1 41c8 0 14-6 14-14C15 17 8 9-1 3-4 14-14 17-14 27c0 8 6 14 15 14z',
  fill: '#fff',
}
/**
 * The tip at -11.8 puts the middle of the 23.7 high drop at about 0, so scaling keeps it centred
 * on the emblem. The second part of the path is a short highlight.
 */
const whiteDrop = {
  d: `M0-11.8${drop}M5.2 4.1A5.2 5.2 0 0 1 1.5 8.6`,
  stroke: '#fff',
  strokeWidth: 1.65,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const

/**
 * The scales even out two very different drawings: the drop becomes 23.7 * 1.2 = 28.4 high, the
 * flame 96 * 0.335 = 32.2. Both fit in the emblem's disc of 60.
 */
const families = {
  glucose: { disc: '#E64238', mark: whiteDrop, scale: 1.2 },
  ketones: { disc: '#23AFFF', mark: whiteDrop, scale: 1.2 },
  ketosis: { disc: '#23AFFF', mark: whiteFlame, scale: 0.335 },
}

/**
 * Disc and mark of the emblem share emblemY, so they move together. The default of 160 makes the
 * disc span 130 to 190; a badge that passes 157 has it 3 higher.
 */
const streak = (
  family: keyof typeof families,
  figure: keyof typeof figures,
  unit: keyof typeof units,
  emblemY = 160,
) => {
  // The length of the streak has no influence on the colours: 3 and 5 DAYS are both grey.
  const tier = tiers[unit]
  const { disc, mark, scale } = families[family]
  return badge(tier.disc, tier.ring, 124, [
    { d: figures[figure] + units[unit], fill: tier.text },
    { cx: 198, cy: emblemY, r: 30, fill: disc },
    { ...mark, transform: `translate(198 ${emblemY}) scale(${scale})` },
  ])
}

export const AchievementGlucose3DaysStreak = streak('glucose', 3, 'DAYS')
export const AchievementGlucose5DaysStreak = streak('glucose', 5, 'DAYS')
export const AchievementGlucose1WeekStreak = streak('glucose', 1, 'WEEK')
export const AchievementGlucose2WeeksStreak = streak('glucose', 2, 'WEEKS')
export const AchievementGlucose1MonthStreak = streak('glucose', 1, 'MONTH')
export const AchievementGlucose2MonthStreak = streak('glucose', 2, 'MONTHS')
export const AchievementGlucose3MonthsStreak = streak('glucose', 3, 'MONTHS', 157)

export const AchievementKetones3DaysStreak = streak('ketones', 3, 'DAYS')
export const AchievementKetones5DaysStreak = streak('ketones', 5, 'DAYS')
export const AchievementKetones1WeekStreak = streak('ketones', 1, 'WEEK')
export const AchievementKetones2WeeksStreak = streak('ketones', 2, 'WEEKS')
export const AchievementKetones1MonthStreak = streak('ketones', 1, 'MONTH', 157)
export const AchievementKetones2MonthsStreak = streak('ketones', 2, 'MONTHS', 158)
export const AchievementKetones3MonthsStreak = streak('ketones', 3, 'MONTHS', 157)

export const AchievementKetosis3DaysStreak = streak('ketosis', 3, 'DAYS')
export const AchievementKetosis5DaysStreak = streak('ketosis', 5, 'DAYS')
export const AchievementKetosis1WeekStreak = streak('ketosis', 1, 'WEEK')
export const AchievementKetosis2WeeksStreak = streak('ketosis', 2, 'WEEKS')
export const AchievementKetosis1MonthStreak = streak('ketosis', 1, 'MONTH')
export const AchievementKetosis2MonthsStreak = streak('ketosis', 2, 'MONTHS')
export const AchievementKetosis3MonthsStreak = streak('ketosis', 3, 'MONTHS')

/**
 * The flame keeps its full height of 96 here. Its inner outline runs against the outer one, so the
 * default fill rule leaves a hole in which the green disc shows.
 */
export const AchievementBackInKetosis = badge('#00AC47', '#6FD394', 125, [
  { ...whiteFlame, transform: 'translate(125 100)' },
])

// The line rounds the corners.
const rounded = { fill: '#fff', stroke: '#fff', strokeWidth: 4, strokeLinejoin: 'round' } as const

/**
 * The two inner outlines are the openings at the sides of the cup. With evenodd they stay open
 * whatever their direction, though the line of 4 narrows them by 2 all round.
 */
export const AchievementDefault = badge('#23AFFF', '#9EDBFF', 125, [
  {
    d:
      'M101 59h48v8h19v6c0 17-9 26.5-24 28.3-3.5 6-9 10.3-15 12V132h9a6 6 0 0 1 6 6v10h-38v-10a6 6 0 0 1 6-6h9v-18.7c-6-1.7-11.5-6-15-12-15-1.8-24-11.3-24-28.3v-6h19z' +
      'M149 71h15v2c0 13-5.5 21-17 23.7 1.3-4 2-9 2-14.7zM101 71H86v2c0 13 5.5 21 17 23.7-1.3-4-2-9-2-14.7z',
    fillRule: 'evenodd',
    ...rounded,
  },
])

/**
 * One closed outline for a bent arrow: the outer arc of 40 and the inner one of 26 make a band of
 * 14, and the line of 4 widens it to 18.
 */
export const AchievementWelcomeBack = badge('#9661B4', '#C19ED4', 125, [
  { d: 'M158 59h-37a40 40 0 0 0 0 80h18v15l30-22-30-22v15h-18a26 26 0 0 1 0-52h37z', ...rounded },
])
