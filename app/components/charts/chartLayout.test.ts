/*
 * Checks the numbers behind a chart without drawing it: the layout across widths, text sizes and
 * time spans, then the choice of the nearest point and the place of the flyout.
 */
import { layOutChart, nearestIndex } from './chartLayout'
import { clampFlyoutX } from './GraphFlyout'

/**
 * Months count from 0, so this is 15 July.
 */
const end = new Date(2026, 6, 15, 14)

/** A chart whose x axis begins so many months before its end, with a bar for each of them. */
const layOut = (width: number, textScale: number, months: number) =>
  layOutChart(
    {
      width,
      height: width * 0.6,
      x: {
        domain: [new Date(2026, 6 - months, 1), end],
        // The same text for every date gives all x labels one width, so the test below can compare
        // the gaps with the first label alone.
        format: () => "May '26",
        columns: months + 1,
        hasBars: true,
      },
      y: { domain: [70, 137], padding: [20, 20] },
    },
    textScale,
  )

const CASES = [320, 390, 600].flatMap(width =>
  [1, 1.4].flatMap(textScale => [12, 14, 40, 120].map(months => [width, textScale, months] as const)),
)

test.each(CASES)('%d wide, with texts of size %d: %d months fit', (width, textScale, months) => {
  const { xTicks, yTicks, xOf, plot, barWidth, widthOf, lineHeight } = layOut(width, textScale, months)
  // Absolute, because `at` falls from one y tick to the next: higher values lie nearer to the top.
  const gaps = (ticks: { at: number }[]) =>
    ticks.slice(1).map((tick, index) => Math.abs(tick.at - ticks[index]!.at))
  expect(xTicks.length).toBeGreaterThan(0)
  expect(yTicks.length).toBeGreaterThan(1)
  expect(Math.min(...gaps(xTicks), Infinity)).toBeGreaterThan(widthOf(xTicks[0]!))
  expect(Math.min(...gaps(yTicks))).toBeGreaterThanOrEqual(lineHeight)
  expect(Math.max(...yTicks.map(tick => widthOf(tick)))).toBeLessThan(plot.left)

  // February is the shortest month, and bars must not grow together there.
  expect(barWidth).toBeGreaterThanOrEqual(1)
  expect(xOf(new Date(2026, 2, 1)) - xOf(new Date(2026, 1, 1))).toBeGreaterThan(barWidth)
})

test('a finger selects the nearest point', () => {
  // 14 is 4 away from 10 and 6 away from 20, so it selects index 0. Touches beyond the ends select
  // the first or last point.
  expect([-5, 14, 16, 900].map(at => nearestIndex([10, 20, 60], at))).toEqual([0, 0, 1, 2])
})

test('the flyout is above its point, but never outside of the chart', () => {
  // Centred, the box would begin at -10, 148 and 326. The first is raised to the least left of 34,
  // and the last is lowered to 378 - 104 = 274.
  expect([42, 200, 378].map(x => clampFlyoutX(x, 104, 378))).toEqual([34, 148, 274])
})
