/*
 * Opens the weekly summary for several sample patients and waits for a text that sets each apart.
 */
import { type MessageId, messages } from '@zelto/translations/messages'
import { journey, wordsOf } from './journey'

/** What the summary of each patient has and others haven't. */
const SUMMARIES: Record<string, MessageId> = {
  reversal: 'a1cLearnAccuracy',
  spanish: 'a1cNoRecentBiomarkers',
  diabetes: 'provider',
  nonclinical: 'noInsightsMessage',
}

// Makes one journey for each entry, with the account in its title and its picture so that they can
// be told apart.
for (const [account, message] of Object.entries(SUMMARIES))
  journey(`the week of the ${account} patient`, async ({ page, logIn, look }) => {
    // The path is opened before the log-in, which then leads to the summary instead of Today.
    await page.goto(new URL('/weekly_summary', page.url()).href)
    await logIn(account)
    await page.getByText(wordsOf(messages[message])).first().waitFor()
    await look(`Weekly summary of the ${account} patient`)
  })
