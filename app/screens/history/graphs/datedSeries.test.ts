/*
 * Loads a response through the fetch action into a test store, and checks what the memoized
 * selector makes of it.
 */
import { setTimeZone } from '@zelto/utils/testing/setTimeZone'
import { fetchGraphData } from '../../../actions/graphData'
import { answerWith } from '../../../testing/answers'
import { testStore } from '../../../testing/testStore'
import { getAllTimeGraphData } from './datedSeries'

test('points without a date or a value are left out, and the same data loaded again leaves the drawn series as they are', async () => {
  const weight_lbs = [
    { dt: '2026-5', val: 1 },
    { dt: 'soon', val: 2 },
    { dt: '2026-6', val: null },
  ]
  // Without a format, "2026-5" counts as a month because it has two parts.
  answerWith({ 'GET /api/v1/encompass_all_graph/all': { dt_format: null, weight_lbs } })
  const { dispatch, getState } = testStore()
  const load = async () => {
    await dispatch(fetchGraphData('all'))
    return getAllTimeGraphData(getState())
  }
  const series = await load()
  expect(series.weight).toEqual([{ dt: new Date(2026, 4, 1), val: 1 }])
  // `toBe` compares identity, not content.
  expect(await load()).toBe(series)

  // Further west, and then where only the clocks of summer differ.
  setTimeZone('America/Denver')
  await load()
  // Only the zone changes here, without another load. Midnight of May 1st in Denver is still April
  // 30th in Phoenix.
  for (const zone of ['America/Phoenix', 'Pacific/Honolulu']) {
    setTimeZone(zone)
    expect(getAllTimeGraphData(getState()).weight).toEqual([{ dt: new Date(2026, 4, 1), val: 1 }])
  }
})
