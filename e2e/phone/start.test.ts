/*
 * Runs the app's bundle through whole user stories on each platform, with the texts on the screen
 * as the only handles. Every journey gets a back end and a phone of its own, hands the phone's
 * functions to the story together with the back end's addresses and mails, and takes both down
 * again at the end. As no state is shared between journeys, they can run side by side. Within a
 * story the order counts: each press or input waits for its target, so a `see` stands where a
 * result matters in itself or has to come before the next step.
 */
import assert from 'node:assert/strict'
import { availableParallelism } from 'node:os'
import { describe, test } from 'node:test'
import { LABS_ACTION, SCHEDULE_HP_ACTION } from '@zelto/experiences/contexts/enrollmentActions'
import { startBackend } from '../../backend/backend'
import { SAMPLE_PASSWORD } from '../../backend/samplePeople'
import { behindApplicant, type Urls } from '../hands/behindApplicant'
import { compile, hasCompiler, type Platform } from './bundle'
import { startPhone } from './phone'

/**
 * What a story gets to work with. `stop` is left out because `journey` itself ends the phone, also
 * after a failure.
 */
type Hands = Omit<ReturnType<typeof startPhone>, 'stop'> &
  Pick<Awaited<ReturnType<typeof startBackend>>, 'mails'> & {
    /**
     * The addresses of this journey's own back end, for stories that ask or change it without the
     * app.
     */
    urls: Urls
    logIn: (account: string) => Promise<void>
  }

/**
 * A test in the app on a phone, with a back end of its own. `link` has opened the app, and `dsn` is where reports go. Only with a
 * `brazeKey` the app shows the programme's messages.
 */
const journey = (
  platform: Platform,
  name: string,
  go: (hands: Hands) => Promise<void>,
  { link, dsn = '', brazeKey = '' }: { link?: string; dsn?: string; brazeKey?: string } = {},
) =>
  test(name, async () => {
    // Port 0 has the system choose a free one, which journeys that run at the same time need. The
    // real addresses are therefore read from the back end below.
    const backend = await startBackend({ websitePort: 0, enrollmentPort: 0, outsidePort: 0 })
    const urls = {
      WEBSITE_URL: backend.websiteUrl,
      ENROLLMENT_URL: backend.enrollmentUrl,
      OUTSIDE_URL: backend.outsideUrl,
    }
    // Both names are set whichever platform runs, so that neither keeps a value from app/app.json:
    // `startPhone` lays these over the "extra" there.
    const reports = { SENTRY_DSN_ANDROID: dsn, SENTRY_DSN_IOS: dsn }
    const messages = {
      BRAZE_API_KEY_ANDROID: brazeKey,
      BRAZE_API_KEY_IOS: brazeKey,
      BRAZE_ENDPOINT: 'braze.example',
    }
    // Without a link, `undefined` is passed here, which `startPhone` turns into its default, null.
    const { stop, ...hands } = startPhone(platform, { ...urls, ...reports, ...messages }, link)
    const logIn = async (account: string) => {
      await hands.type('Email', `${account}@example.com`)
      await hands.type('Password', SAMPLE_PASSWORD)
      await hands.press('Log in button')
    }
    // A story that throws still has its engine and servers ended, and its error still reaches the
    // test.
    try {
      await go({ ...hands, urls, logIn, mails: backend.mails })
    } finally {
      // The phone goes first, so that no running app asks a back end that is already closed.
      // Depending on the engine, `stop` returns a promise or a plain value, and `await` takes
      // either.
      await stop()
      await backend.close()
    }
  })

for (const platform of ['android', 'ios'] as const)
  describe(platform, { concurrency: availableParallelism() }, () => {
    // Node reads more than phones do, such as the regular expression /a/v. They would refuse the whole bundle for it.
    test('a phone can read the whole bundle', { skip: !hasCompiler }, () => compile(platform))

    journey(
      platform,
      'the app starts, and a patient logs in and sees Today',
      async ({ see, press, type, logIn, renewWindow, urls }) => {
        await logIn('reversal')
        await see('Biomarker Tracking')
        await press('More')
        await press('My Profile')
        // Names are compared with whole entries of the screen, never with parts of them. So the
        // label and its present value are given as one: "Time Zone" alone would wait until the
        // time limit and fail.
        await press('Time Zone America/Los_Angeles')
        await see('Save')
        await press('Today')
        await press('Read')
        await see('A short guide to restaurants, parties and long drives.')
        await press('Close')
        await press('Watch button')
        // The message about the failure is the expected outcome here, and the player must still
        // close after it.
        await see('We couldn’t play this video.')
        await press('Close')
        await press('Discover')
        await see('Guides recommended just for you.')
        await press('Community')
        await press('Today')
        // Pairs of a row under "More" and a text that its page has to show. A further pair works
        // if its "Back" leaves "More" within reach for the next round.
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
        // The keyboard stays open until the next press, so both "Cravings" and "Dessert" have to
        // show up in the room above it.
        await type('Search Zelto', 'Des')
        await see('Cravings')
        await press('Dessert')
        await press('Submit support request')
        await see('Add Screenshot')
        await type('What do you need help with?', 'My scale')
        await type('Please describe your issue', 'It shows nothing')
        await press('Submit button')
        await see('Ticket Submitted')
        // Asks the back end what has arrived, as the app's own "Ticket Submitted" doesn't prove
        // it. That text is awaited first, or the list could be read too early. The form was never
        // given an address, so the email must come from the login.
        const [ticket] = await (await fetch(`${urls.OUTSIDE_URL}/_dev/tickets`)).json()
        assert.equal(ticket.email, 'reversal@example.com')
        await press('Today')
        await press('More')
        await press('My Supply Shipments')
        await see('Track via USPS')
        await press('Request More Supplies')
        await press('Yes, continue')
        await see('Which supplies do you need?')
        await press('Today')
        await press('0 /1 Blood Glucose Fasting value · At least 1x/day')
        await press('Open support article')
        await see('Support Center')
        await press('Today')
        await press('More')
        await press('Devices & Settings')
        await see('Receive Push Notifications')
        await press('Discover')
        await see('Guides recommended just for you.')
        // What works beside Today goes on in a new window, whichever tab is open there.
        if (platform === 'android')
          for (const order of ['before', 'after'] as const) {
            // Needs no `await`: the call empties the known screen at once, so the `see` after it
            // can't be content with what the old window showed.
            renewWindow(order)
            await see('Guides recommended just for you.')
          }
        await press('More')
        await press('Log out button')
        await see('Log in button')
      },
      // A crash reporter that breaks would keep each release from starting. Only here: it hides errors that nobody caught.
      { dsn: 'https://key@reports.example/1' },
    )

    journey(
      platform,
      'a patient looks back and ahead, writes to the care team, measures and pairs a meter',
      async ({ see, press, type, logIn, openLink, renewWindow, urls }) => {
        await logIn('reversal')
        await see('A message of the programme')
        await press('CURRENT STAGE Recalibrate your care plan')
        await see(
          "While every journey is unique, there are many milestones that most patients experience. Now you can track progress and see what's ahead.",
        )
        await press('Back')
        await press('History')
        await see('View More Activities')
        await press('Past Month')
        await see('Fasting Glucose')
        await press('Coaching')
        await type('Message Alex...', 'Good morning!')
        await press('Send')
        // Each row is as high as the window here, so the list need not draw more than the last one.
        await see('Hello! It’s good to hear from you. How has your day been?')
        await type('Message Alex...', 'I would like to log my lunch')
        await press('Send')
        // No `see` is needed before this: the press itself waits until the answer to the message
        // has brought the button.
        await press('Add to food log')
        await type('Description', 'Lentil soup')
        await press('Submit')
        await press('Quick Answers')
        await see('Lab Orders & Status')
        await press('Today')
        await press('More')
        await press('Weekly Summary')
        await see('A1c Estimation')
        await press('Back')
        await press('0 /1 Blood Glucose Fasting value · At least 1x/day')
        // The field has another name on each platform. The value 62 leads to guidance that ends
        // with "Done", while 45 further down leads to the one for low readings, with "Next".
        await type(platform === 'android' ? 'Blood Glucose' : 'Blood Glucose input', '62')
        // The tile selects this only before noon.
        await press('Fasting Glucose values taken at least 8 hours after last caloric intake (food or drink)')
        await press('Save')
        await see('Done button')
        // The new window shows the guidance again, once.
        if (platform === 'android')
          for (const order of ['before', 'after'] as const) {
            renewWindow(order)
            await see('Done button')
          }
        // Guidance stays above whatever a link opens.
        openLink('https://my.zelto.example/care-plan')
        await press('Done button')
        // The link was opened while the guidance covered everything. Its page must have waited
        // below, and shows once "Done" is pressed.
        await see('Care Team')
        await press('Back')
        // The count in the tile's name has gone from "0 /1" to "1 /1", so the reading of 62 is
        // stored. This has to be seen before the fault is set, which could otherwise hit that
        // reading.
        await see('1 /1 Blood Glucose Fasting value · At least 1x/day')
        await fetch(`${urls.WEBSITE_URL}/_dev/faults`, {
          method: 'POST',
          headers: { 'Content-Type': 'application/json' },
          body: JSON.stringify({ path: '/api/v2/glucose', status: 503 }),
        })
        // From here on, requests to the glucose path are meant to fail with 503. The guidance for
        // 45 must appear all the same.
        await press('1 /1 Blood Glucose Fasting value · At least 1x/day')
        await type(platform === 'android' ? 'Blood Glucose' : 'Blood Glucose input', '45')
        await press('After meal Glucose values taken after meal (may include bedtime values)')
        await press('Save')
        await see('What to do for low glucose readings')
        await press('Next')
        await press('Pair meter')
        await see('Pairing issue detected')
      },
      { brazeKey: 'key' },
    )

    journey(
      platform,
      'a link that is pressed while the loading screen shows leads on from there',
      async ({ see, press, logIn, openLink, urls }) => {
        // Set before the login, since loading begins with it. Two failed answers are enough to
        // bring up "Try Again", and the press on that is then answered properly.
        await fetch(`${urls.WEBSITE_URL}/_dev/faults`, {
          method: 'POST',
          headers: { 'Content-Type': 'application/json' },
          body: JSON.stringify({ path: '/graphql', status: 503, times: 2 }),
        })
        await logIn('reversal')
        await see('Try Again button')
        // At this moment there is no page that could follow the link. It has to be kept until the
        // second try succeeds, as nobody opens it again.
        openLink('https://my.zelto.example/care-plan')
        await press('Try Again button')
        await see('Care Team')
      },
    )

    journey(
      platform,
      'a link leads to the sign-up, and that to the first steps of the enrollment',
      async ({ see, press, type, mails }) => {
        await type('First Name', 'Kim')
        await type('Last Name', 'Ray')
        await type('Email Address', 'kim@example.com')
        await press('I have read and agree to the Terms of Service & Privacy Policy.')
        await press('Continue')
        await type('Date of Birth', '05/01/1970')
        await type('Mobile Number', '415-555-0123')
        await type('Password', SAMPLE_PASSWORD)
        await press('Continue')
        // Goes back a step and has a code sent from there, so the way over the corrected number is
        // tried too.
        await press('Edit your phone number')
        await press('Send Code')
        await see('Resend Verification Code')
        // The argument is worked out before `type` starts to wait, so the mail must have been sent
        // by then: the `see` above takes care of that. The newest mail counts, as an earlier one
        // may hold an older code, and the first six digits in a row are taken from its text.
        await type('Verification Code', /\d{6}/.exec(mails.sent.at(-1)!.text)![0])
        await press('Verify')
        await press('Type 1 Diabetes')
        await press("I'm covered")
        // The comma and the space at the end belong to the name. Without them no entry of the
        // screen would be equal to it.
        await press('Who is your employer?, ')
        await press('Example Works')
        await press('Submit')
        // The first answer, type 1, ends at a screen that offers to edit the application. With
        // type 2 the same form leads on into the app, and the employer needn't be chosen again.
        await press('Edit Application')
        await press('Type 2 Diabetes')
        await press('Submit')
        await see('Messaging')
        await press('Community')
        await see('Complete your enrollment to unlock this feature!')
      },
      { link: 'https://my.zelto.example/apply/get-started' },
    )

    journey(platform, 'an applicant tells of the own health', async ({ see, press, type, logIn }) => {
      await logIn('applicant')
      await see('Complete your enrollment to unlock more features!')
      await press('Messaging')
      await see('Of course, you are both welcome.')
      await press('Today')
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
    })

    journey(platform, 'an applicant finds help with the lab work', async ({ see, press, logIn, urls }) => {
      // Done before the login, so that the app finds the task when it first loads. The addresses
      // make sure that only this journey's back end is changed.
      await (await behindApplicant(urls)).assign(LABS_ACTION)
      await logIn('applicant')
      await press('Start your lab work 20 min · Find a lab near you.')
      await see('Close')
      await press('Start')
      await press('I cannot locate a Labcorp facility near me.')
      await see("Sorry you're having trouble")
      await press('Close')
      await press('Today')
      // Looking for help must not count as having done the task, so it is still offered on Today.
      await see('Start your lab work 20 min · Find a lab near you.')
    })

    journey(
      platform,
      'an applicant sees when the visit to a provider is',
      async ({ see, press, logIn, urls }) => {
        // Both steps happen without the app: first the task is assigned, then the visit is booked.
        // After the login, the story only reads what has come of it.
        const { assign, book } = await behindApplicant(urls)
        await assign(SCHEDULE_HP_ACTION)
        await book()
        await logIn('applicant')
        await press('Meet with a Zelto provider 30 min · To talk about your treatment.')
        await see('Close')
        await press('Start')
        await see('Add to Google Calendar')
      },
    )
  })
