import { describe, test } from 'node:test'
import { startBackend } from '../../backend/backend'
import { SAMPLE_PASSWORD } from '../../backend/people'
import { compile } from './bundle'
import { startPhone } from './phone'

for (const platform of ['android', 'ios'] as const)
  describe(platform, { concurrency: true }, () => {
    // Node reads more than phones do, such as the regular expression /a/v. They would refuse the whole bundle for it.
    test('a phone can read the whole bundle', () => compile(platform))

    test('the app starts, and a patient logs in and sees Today', async () => {
      const backend = await startBackend({ websitePort: 0, enrollmentPort: 0, outsidePort: 0 })
      const { see, press, type, stop } = startPhone(platform, {
        WEBSITE_URL: backend.websiteUrl,
        ENROLLMENT_URL: backend.enrollmentUrl,
        OUTSIDE_URL: backend.outsideUrl,
      })
      try {
        await type('Email', 'reversal@example.com')
        await type('Password', SAMPLE_PASSWORD)
        await press('Log in button')
        await see('Biomarker Tracking')
        await press('More')
        await press('My Profile')
        await press('Time Zone America/Los_Angeles')
        await see('Save')
        await press('Today')
        await press('Read')
        await see('A short guide to restaurants, parties and long drives.')
        await press('Close')
        await press('Discover')
        await see('Guides recommended just for you.')
        await press('Community')
        await press('Today')
        await press('Search Zelto')
        await see('Popular searches')
        await press('Dessert')
        await press('Submit support request')
        await see('Add Screenshot')
        await press('Today')
        await press('0 /1 Blood Glucose At least 1x/day')
        await press('Open support article')
        await see('Support Center')
      } finally {
        await stop()
        await backend.close()
      }
    })
  })
