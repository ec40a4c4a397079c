/*
 * A patient answers an insight with yes, then with no and a typed reason, and closes it. What
 * reached the back end is then read from the recorded GraphQL calls.
 */
import assert from 'node:assert/strict'
import { journey, wordsOf } from './journey'

/**
 * In English or Spanish, so the same locator fits either language.
 */
const INSIGHT = /Your evenings shape your mornings|Sus noches influyen en sus mañanas/

journey(
  'a patient rates an insight, says why it was not helpful, and closes it',
  async ({ page, logIn, look, callsTo }) => {
    const press = (name: string) => page.getByRole('button', { name: wordsOf(name) }).click()
    const insight = page.getByText(INSIGHT)
    await logIn('reversal')
    await insight.waitFor()
    await press('Yes')
    await press('No')
    await press('It does not reflect my experience')
    await press('Other')
    await page.getByRole('textbox', { name: wordsOf('Please share your reasoning') }).fill('I work at night')
    await look('Why an insight was not helpful')
    await press('Save')
    await press('Close')
    await insight.waitFor({ state: 'detached' })

    const sent = (await callsTo('POST', '/graphql')).map(({ body }) => body) as {
      operationName: string
      variables: { entityValue: string }
    }[]
    // Other operations may be posted to the same path, so the name picks out the ratings.
    const marked = sent.filter(({ operationName }) => operationName === 'MarkAction')
    // One entry each for Yes, No and Save, in that order. The reason chosen before 'Other' leaves
    // no trace.
    assert.deepEqual(
      marked.map(({ variables }) => variables.entityValue),
      ['like', 'dislike', 'dislike: Other - I work at night'],
    )
  },
)
