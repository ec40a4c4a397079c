import assert from 'node:assert/strict'
import { journey, wordsOf } from './journey'

const GOAL = /Fewer carbs at breakfast|Menos carbohidratos en el desayuno/

journey(
  'a patient sees the goal, which is asked for once while it is fresh',
  async ({ page, logIn, look, callsTo }) => {
    await logIn('reversal')
    await page.getByText(GOAL).waitFor()
    await look('Today, with a goal')
    await page.getByRole('tab', { name: wordsOf('History') }).click()
    await page.getByRole('tab', { name: wordsOf('History'), selected: true }).waitFor()
    await page.getByRole('tab', { name: wordsOf('Today') }).click()
    await page.getByText(GOAL).waitFor()
    assert.equal((await callsTo('GET', '/goal')).length, 1)
  },
)

journey(
  'a goal that can not be loaded leaves the rest of the day on show',
  async ({ page, logIn, spoil }) => {
    await spoil({ path: '/goal', drop: true })
    await logIn('reversal')
    await page.getByText('Biomarker Tracking').waitFor()
    assert.equal(await page.getByText(GOAL).count(), 0)
  },
)
