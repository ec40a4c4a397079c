import { describe, test } from 'node:test'
import { startBackend } from '../../backend/backend'
import { SAMPLE_PASSWORD } from '../../backend/people'
import { compile } from './bundle'
import { startPhone } from './phone'

for (const platform of ['android', 'ios'] as const)
  describe(platform, { concurrency: true }, () => {
    // Node reads more than phones do, such as the regular expression /a/v. They would refuse the whole bundle for it.
    test('a phone can read the whole bundle', () => compile(platform))

    /** Starts the app on a phone, and logs somebody in. */
    const use = async (account: string, go: (hands: ReturnType<typeof startPhone>) => Promise<void>) => {
      const backend = await startBackend({ websitePort: 0, enrollmentPort: 0, outsidePort: 0 })
      const phone = startPhone(platform, {
        WEBSITE_URL: backend.websiteUrl,
        ENROLLMENT_URL: backend.enrollmentUrl,
        OUTSIDE_URL: backend.outsideUrl,
      })
      try {
        await phone.type('Email', `${account}@example.com`)
        await phone.type('Password', SAMPLE_PASSWORD)
        await phone.press('Log in button')
        await go(phone)
      } finally {
        await phone.stop()
        await backend.close()
      }
    }

    test('the app starts, and a patient logs in and sees Today', () =>
      use('reversal', async ({ see, press }) => {
        await see('Biomarker Tracking')
        await press('More')
        await press('My Profile')
        await press('Time Zone America/Los_Angeles')
        await see('Save')
        await press('Today')
        await press('Read')
        await see('A short guide to restaurants, parties and long drives.')
        await press('Close')
        await press('Watch button')
        await see('We couldn’t play this video.')
        await press('Close')
        await press('Discover')
        await see('Guides recommended just for you.')
        await press('Community')
        await press('Today')
        for (const [row, sight] of [
          ['My Care Plan', 'Care Team'],
          ['Skills', 'Sleep well'],
          ['❤ Your HR Department', 'Give Thanks button'],
        ] as const) {
          await press('More')
          await press(row)
          await see(sight)
          await press('Back')
        }
        await press('Search Zelto')
        await see('Popular searches')
        await press('Dessert')
        await press('Submit support request')
        await see('Add Screenshot')
        await press('Today')
        await press('More')
        await press('My Supply Shipments')
        await see('Track via USPS')
        await press('Request More Supplies')
        await press('Yes, continue')
        await see('Which supplies do you need?')
        await press('Today')
        await press('0 /1 Blood Glucose At least 1x/day')
        await press('Open support article')
        await see('Support Center')
        await press('Today')
        await press('More')
        await press('Settings')
        await see('Receive Push Notifications')
      }))

    test('an applicant tells of the own health', () =>
      use('applicant', async ({ see, press, type }) => {
        await press('Start')
        await press('Somewhat familiar')
        await press('Next')
        await see('Where are you located?')
        await type('Address', '12 Mill Road')
        await type('City', 'San Francisco')
        await press('Next')
        await press('I am ready to start as soon as possible!')
        await press('Submit')
        await see('Blood Sugar History')
      }))
  })
