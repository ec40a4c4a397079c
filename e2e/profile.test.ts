/*
 * Drives the app in a browser to check how a patient edits the profile: phone number, names, time
 * zone, language, goal and picture. Journeys log in a sample person and act through the helpers
 * that `profileOn` binds to the page. To catch the app in the middle of a save, a journey first
 * has `spoil` delay or drop the call, then presses, then looks at what the row, the field or the
 * alert shows. That order matters, since a call that has already left can't be held up.
 * `changeLanguage` goes past the page and talks to the back end itself.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/messages'
import type { Page, Request } from 'playwright-core'
import { SAMPLE_PASSWORD } from '../backend/samplePeople'
import type { Mail } from '../backend/server/mails'
import type { Urls } from './hands/behindApplicant'
import { leaveAndReturn } from './hands/leaveAndReturn'
import { openFromMenu } from './hands/openFromMenu'
import { journey, type Text, wordsOf } from './journey'

/**
 * The field gets the number with dashes, while the row and the text message carry digits alone:
 * '415-555-0199' is looked for as '4155550199'.
 */
const NEW_PHONE = { typed: '415-555-0199', saved: '4155550199' }
const PHOTO = 'backend/server/pictures/walk.jpg'
/**
 * The two widths differ, so the width alone tells whether the row shows the uploaded photo (780)
 * or the sample person's portrait (200).
 */
const PHOTO_WIDTH = 780
const PORTRAIT_WIDTH = 200

/** The profile in the hands of a patient. */
const profileOn = (page: Page) => {
  // Journeys pass the English words even while the app is in Spanish, as with `press('Cancel')` on
  // a button that reads "Cancelar".
  const press = (name: Text) => page.getByRole('button', { name: wordsOf(name) }).click()
  /** The row of this field. */
  const row = (title: Text) => page.getByRole('button').filter({ has: page.getByText(wordsOf(title)) })
  return {
    press,
    row,
    /** Waits for the photo, or for the portrait that a sample person has. */
    seePicture: async (width: number) => {
      const picture = row('Edit profile picture').locator('img')
      // `naturalWidth` is the width of the image file, whatever size the page draws it in. It is 0
      // until the image has loaded, so the loop below also waits out a picture that is being
      // fetched. The loop has no limit of its own.
      const shownWidth = () => picture.evaluate(image => (image as HTMLImageElement).naturalWidth)
      while ((await shownWidth()) !== width) await page.waitForTimeout(100)
    },
    alerted: (text: Text) =>
      page
        .getByRole('alert')
        .filter({ hasText: wordsOf(text) })
        .waitFor(),
    chooseLanguage: async (language: string) => {
      await row('Primary Language').click()
      // The name is matched in both languages, because this runs once from English and once from
      // Spanish in the same journey. The comma and space keep a button named by the title alone
      // from matching.
      await page.getByRole('button', { name: /^(Primary Language|Idioma principal), / }).click()
      await page.getByRole('combobox', { name: wordsOf('Search Language') }).fill(language)
      await page.getByRole('option', { name: language }).click()
      await press('Save')
    },
    choosePhoto: async () => {
      await row('Edit profile picture').click()
      // Waiting for the file chooser has to begin before the press that opens it. Were the press
      // awaited first, the event could pass unheard and the wait would hang.
      const [chooser] = await Promise.all([
        page.waitForEvent('filechooser'),
        press(messages.imagePickerChoosePhoto),
      ])
      await chooser.setFiles(PHOTO)
    },
    openProfile: async () => {
      await openFromMenu(page, 'My Profile')
      await row('Edit profile picture').waitFor()
    },
  }
}

journey(
  'a new phone number outlasts a dead line, is saved once, and is confirmed by its link',
  async ({ page, logIn, look, spoil, mend, read, callsTo, openMail }) => {
    const { press, row, alerted, openProfile } = profileOn(page)
    await logIn('reversal')
    await openProfile()
    await look('Profile')
    for (const title of ['Personal Goal', 'Name', 'Preferred Name', 'Email', 'Emergency Contact']) {
      // The second press of the double click may land on the page that is opening. The heading
      // must come up all the same, and one "Back" must lead to the row again.
      await row(title).dblclick()
      await page.getByRole('heading', { name: wordsOf(title), level: 1 }).waitFor()
      await look(`Profile: ${title}`)
      await press('Back')
      await row(title).waitFor()
    }

    const phone = page.getByRole('textbox', { name: wordsOf('Phone Number') })
    // Given a number, the click waits until the row shows it, so it doubles as a check of what the
    // profile displays at that moment.
    const editPhone = (shownNumber = '') => row('Phone Number').filter({ hasText: shownNumber }).click()
    await editPhone()
    await phone.fill('415-555')
    await press('Save')
    await alerted('Phone number entered is not valid')
    await editPhone()
    // A refused entry isn't thrown away: the field opens again with the six digits that were
    // typed.
    assert.equal(await phone.inputValue(), '415-555')
    await spoil({ path: '/graphql', operation: 'UpdatePatientProfilePhone', drop: true })
    await phone.fill(NEW_PHONE.typed)
    await look('Profile: Phone Number')
    // Two quick presses on "Save" must not become two saves. The count of text messages below
    // would show it.
    await page.getByRole('button', { name: wordsOf('Save') }).dblclick()
    await alerted('Failed to save profile changes')
    // After the failure the row is back at the old number, while the field still offers the new
    // one, so that the patient can save again without typing.
    await editPhone('4155550132')
    assert.equal(await phone.inputValue(), NEW_PHONE.typed)
    await mend()
    await press('Save')
    await alerted(messages.phoneUpdated)
    await row('Phone Number').filter({ hasText: NEW_PHONE.saved }).waitFor()
    const texts = (await read<Mail[]>('mails')).filter(({ to }) => to === NEW_PHONE.saved)
    // One message in spite of a double press, a dropped call and a second try. Its link is needed
    // for the last check.
    assert.equal(texts.length, 1)

    await openMail(NEW_PHONE.saved)
    // The link is opened first and the login follows, so the confirmation has to last through the
    // login. The check at the end shows that the link was called once in all.
    await logIn('reversal')
    await alerted('Phone number verified')
    await row('Phone Number').filter({ hasText: NEW_PHONE.saved }).waitFor()
    assert.equal((await callsTo('GET', texts[0]!.link)).length, 1)
  },
)

journey(
  'whoever corrects a name that is still being saved is alone with it, and saves that, too',
  async ({ page, logIn, spoil }) => {
    const { press, row, alerted, openProfile } = profileOn(page)
    const name = page.getByRole('textbox', { name: wordsOf('Preferred Name') })
    await logIn('reversal')
    await openProfile()
    // The delay holds for one call. The save of 'Rubin' takes two seconds, which leaves time to
    // open the field again, and the save of 'Ruby' goes through at normal speed.
    await spoil({ path: '/graphql', operation: 'UpdatePatientProfile', delayMs: 2000, times: 1 })
    await row('Preferred Name').click()
    await name.fill('Rubin')
    await press('Save')
    await row('Preferred Name').click()
    await name.fill('Ruby')
    // This alert belongs to the first save and comes while 'Ruby' stands in the open field.
    // Pressing "Save" before it would test two saves at once instead.
    await alerted(messages.preferredNameUpdated)
    await press('Save')
    await row('Preferred Name').filter({ hasText: 'Ruby' }).waitFor()
  },
)

journey(
  'a link leads to the time zone, which is found by the name of a city',
  async ({ page, logIn, look, button }) => {
    const { press, row, alerted } = profileOn(page)
    let isOffline = true
    // The handler reads `isOffline` at each request, so flipping the variable is enough to let the
    // second try through. The route is set before `goto`, because a module that has been loaded
    // already can't be made to fail.
    await page.route(/moment-timezone/, route => (isOffline ? route.abort() : route.continue()))
    // The address is opened before the login, so the app has to remember where the link leads
    // until the patient is logged in.
    await page.goto(new URL('/profile#TimeZone', page.url()).href)
    await logIn('reversal')
    const tryAgain = button('Try Again')
    await tryAgain.waitFor()
    isOffline = false
    await tryAgain.click()
    const zone = page.getByRole('combobox', { name: wordsOf('Time Zone') })
    // Typing a city without choosing a suggestion isn't enough: 'denver' is refused as it stands.
    // Below, 'Denver' is typed again and its option "America Denver" chosen, which the row then
    // shows as 'America/Denver'.
    await zone.fill('denver')
    // Closes the suggestions.
    await page.getByRole('heading', { level: 1 }).click()
    await press('Save')
    await page.getByText(wordsOf('Invalid Timezone')).waitFor()
    await zone.fill('Denver')
    const found = page.getByRole('option', { name: /^America Denver/ })
    await found.waitFor()
    await look('Profile: Time Zone')
    await found.click()
    await press('Save')
    await alerted('Timezone updated successfully.')
    await row('Time Zone').filter({ hasText: 'America/Denver' }).waitFor()
  },
)

journey('a language that the app does not speak is refused with a reason', async ({ page, logIn, look }) => {
  const { openProfile, chooseLanguage } = profileOn(page)
  await logIn('diabetes')
  await openProfile()
  await chooseLanguage('French')
  await page
    .getByText(wordsOf(messages.patientProfileUnsupportedLanguageLabel, { language: 'French' }))
    .waitFor()
  await look('Profile: Primary Language')
})

journey('the app begins anew in another language', async ({ page, logIn, tabs }) => {
  const { openProfile, chooseLanguage } = profileOn(page)
  await logIn('diabetes')
  await openProfile()
  await chooseLanguage('Spanish')
  await page.getByRole('alert').filter({ hasText: 'Se actualizó su idioma principal.' }).waitFor()
  await page.getByText(/^Buen[ao]s /).waitFor()
  assert.deepEqual(await tabs(), ['Hoy', 'Historia', 'Consejos', 'Descubrir'])
  await page.getByText('Prepare todo').first().waitFor()
  // `count` doesn't wait for anything to vanish. The Spanish text is awaited first, so that a zero
  // here means the English one has been replaced, not that Today is yet to be drawn.
  assert.equal(await page.getByText('Get set up').count(), 0)

  await openProfile()
  await chooseLanguage('English')
  await page.getByRole('alert').filter({ hasText: 'Primary Language updated successfully.' }).waitFor()
  await page.getByText('Get set up').first().waitFor()
})

/** Saves the language of a patient, as another device would. */
const changeLanguage = async (page: Page, email: string, preferredLanguage: string) => {
  // The page knows the address of the back end it was started with, so it is read from there. The
  // calls themselves are made by the test's own process, and the page gets no notice of them.
  const website = await page.evaluate(
    () => (globalThis as unknown as { nativeConfiguration: Urls }).nativeConfiguration.WEBSITE_URL,
  )
  // `send` reads this variable at each call: the login goes out with it empty, and the calls after
  // it carry the token.
  let authorization = ''
  const send = async (path: string, body: object) => {
    const headers = { authorization, 'Content-Type': 'application/json' }
    const answer = await fetch(website + path, { method: 'POST', headers, body: JSON.stringify(body) })
    return (await answer.json()) as any
  }
  const { token, zelto_id: zeltoId } = await send('/api/v1/login', { email, password: SAMPLE_PASSWORD })
  authorization = token
  // The mutation names the version of the patient that it changes, so the current one is fetched
  // right before.
  const { data } = await send('/graphql', { query: '{ patientUser { versionId } }' })
  const edit = `zeltoId: "${zeltoId}", versionId: "${data.patientUser.versionId}", preferredLanguage: "${preferredLanguage}"`
  const saved = await send('/graphql', {
    query: `mutation { updatePatientProfile(${edit}) { patientUser { preferredLanguage } } }`,
  })
  // GraphQL reports a refused mutation in the body, and `fetch` doesn't reject for it. Without
  // this check a failed change would show up later as a puzzling wait for Spanish words.
  assert.equal(saved.errors, undefined)
}

journey(
  'a language that was chosen on another device is that of all Today once the patient comes back',
  async ({ page, logIn, tabs }) => {
    await logIn('diabetes')
    await page.getByText('Get set up').first().waitFor()
    await changeLanguage(page, 'diabetes@example.com', 'es')
    await leaveAndReturn(page)
    await page.getByText(/^Buen[ao]s /).waitFor()
    await page.getByText('Prepare todo').first().waitFor()
    assert.deepEqual(await tabs(), ['Hoy', 'Historia', 'Consejos', 'Descubrir'])
  },
)

journey(
  'a language that is saved late interrupts nobody, and then Today is all in that language',
  async ({ page, logIn, tabs, spoil }) => {
    const { press, row, openProfile, chooseLanguage } = profileOn(page)
    // A locator is looked up anew at each use, so this means whichever input has the focus then.
    const glucose = page.locator('input:focus')
    const goal = page.getByRole('textbox', { name: wordsOf('Personal Goal') })
    const save = async (language: string) => {
      await openProfile()
      // Three seconds are enough to leave the profile and be busy elsewhere when the answer comes.
      // The delay is ordered anew for each language, as it is used up by one call.
      await spoil({ path: '/graphql', operation: 'UpdatePatientProfile', delayMs: 3000, times: 1 })
      await chooseLanguage(language)
    }
    await logIn('reversal')
    await page.getByRole('button', { name: 'Fewer carbs at breakfast' }).waitFor()
    await save('Spanish')
    await press('Back')
    await page.getByRole('button', { name: 'Blood Glucose' }).first().click()
    await glucose.fill('212')
    // The button turning into "Cancelar" is the sign that the new language has arrived. The form
    // must still be open then, with 212 in it.
    await page.getByRole('button', { name: 'Cancelar' }).waitFor()
    assert.equal(await glucose.inputValue(), '212')
    await press('Cancel')
    await page.getByRole('alert').filter({ hasText: 'Se actualizó su idioma principal.' }).waitFor()
    await page.getByRole('button', { name: 'Menos carbohidratos en el desayuno' }).waitFor()
    assert.equal((await tabs())[0], 'Hoy')

    await save('English')
    await row('Personal Goal').click()
    await goal.fill('Dance at the wedding')
    // "Save" isn't pressed before this, so the goal read further down is a draft that has
    // outlasted the change back to English.
    await page.getByRole('button', { name: 'Fewer carbs at breakfast' }).waitFor()
    await openProfile()
    await row('Personal Goal').click()
    assert.equal(await goal.inputValue(), 'Dance at the wedding')
  },
)

journey(
  'a picture that has not got through is sent when the profile is opened again',
  async ({ page, logIn, spoil, mend }) => {
    const { press, seePicture, alerted, openProfile, choosePhoto } = profileOn(page)
    await logIn('reversal')
    await openProfile()
    await spoil({ path: '/user_profile/photo', drop: true })
    await choosePhoto()
    await alerted('Failed to save profile photo')
    // The photo that didn't get through gives way to the portrait again, so the row doesn't
    // pretend that it was saved.
    await seePicture(PORTRAIT_WIDTH)
    await mend()
    await press('Back')
    // No photo is chosen a second time. Opening the profile must be what sends the one kept from
    // before.
    await openProfile()
    await alerted('Profile photo successfully updated!')
    await seePicture(PHOTO_WIDTH)
  },
)

journey(
  'the next person on a phone sees nothing of what the last one was still saving',
  async ({ page, logIn, logOut, spoil }) => {
    const { press, row, seePicture, openProfile, choosePhoto } = profileOn(page)
    const goal = page.getByRole('textbox', { name: wordsOf('Personal Goal') })
    await logIn('reversal')
    await openProfile()
    // Nine seconds for both calls, so that they outlast the logout and the next login.
    await spoil({ path: '/graphql', operation: 'UpdatePatientProfileGoal', delayMs: 9000, times: 1 })
    await spoil({ path: '/user_profile/photo', delayMs: 9000, times: 1 })
    let ended = 0
    const countSave = (request: Request) => {
      // Both saves are recognized by what they send or where they go, and other requests of the
      // page don't count.
      const isGoal = request.postData()?.includes('UpdatePatientProfileGoal')
      if (isGoal || request.url().endsWith('/user_profile/photo')) ended++
    }
    page.on('requestfinished', countSave)
    // On a busy machine the app may have given up before.
    page.on('requestfailed', countSave)
    await row('Personal Goal').click()
    await goal.fill('Dance at the wedding')
    await press('Save')
    await choosePhoto()
    await press('Back')
    await logOut()
    // Proves that both saves were under way at the logout. Had one ended by then, the rest of the
    // journey would show nothing.
    assert.equal(ended, 0)
    await logIn('diabetes')
    await openProfile()
    while (ended < 2) await page.waitForTimeout(100)
    // Gives the app half a second to react to the late answers, since the checks below look for
    // something that must not appear.
    await page.waitForTimeout(500)
    // Elements with the role of an alert may stand empty in the page, so those with at least one
    // character count.
    assert.equal(await page.getByRole('alert').filter({ hasText: /./ }).count(), 0)
    await seePicture(PORTRAIT_WIDTH)
    await row('Personal Goal').click()
    assert.notEqual(await goal.inputValue(), 'Dance at the wedding')
  },
)
