/*
 * Takes an applicant through the sign-up in a browser, from the name to the account, the phone
 * code and the next step, and checks what the page says as well as what it sent to the backend.
 * The journeys draw on the general hands of `journey` and on the steps of the form from
 * `signUpOn(hands)`, both of which act on the same page. Failures are staged with `spoil` or a
 * route before the press they are to hit, and `mend` or a limit of times ends them. A code can be
 * read only for a number that it was sent to, so `readCode` comes after the step that sends it.
 */
import assert from 'node:assert/strict'
import { messages } from '@zelto/translations/enrollment'
import type { Mail } from '../backend/server/mails'
import { loseAnswer } from './hands/applicantOn'
import { isFocused, keyboardOn } from './hands/keyboardOn'
import { ACCOUNT, EMAIL, PASSWORD, PHONE, signUpOn } from './hands/signUpOn'
import { journey, wordsOf } from './journey'

/**
 * The result is sure to differ from the right code: "000000" gives "111111", and any other, such
 * as "123456", gives "000000".
 */
const wrong = (code: string) => (code === '000000' ? '111111' : '000000')

journey('who wants to be treated makes an account and proves the phone number', async hands => {
  const { page, look, callsTo, readCode } = hands
  const { open, field, button, press, heard, code, enterCode, seeNextStep, seeCards } = signUpOn(hands)
  const { reach, type } = keyboardOn(page)
  await open()
  await reach(button('Continue'), 'Enter')
  await heard('Required')
  await look('Apply: your name')
  // The loop below types without choosing a field, so the refused press must have put the focus
  // into the first one.
  assert.ok(await isFocused(field('First Name')))
  // Enter has to carry the focus on to the next field, since nothing else does so here. After the
  // address it is left out, because the checkbox is reached on its own.
  for (const text of ['Kim', 'Ray', EMAIL]) {
    await type(text)
    if (text !== EMAIL) await page.keyboard.press('Enter')
  }
  await reach(page.getByRole('checkbox'), 'Space')
  // Enter comes twice, yet the list of leads at the end may hold one entry only.
  await reach(button('Continue'), 'Enter', 'Enter')

  await reach(field('Date of Birth'))
  // February 31, typed without slashes: eight digits that are complete but name no day.
  await type('02311990')
  await reach(field('Mobile Number'))
  await type('4155550123')
  await reach(field('Password'))
  await type(PASSWORD)
  await press('Continue')
  await heard(messages.invalidDate)
  await look('Apply: your account')
  await field('Date of Birth').fill('05/01/1970')
  // A second click must not make a second account, which the comparison of the accounts below
  // would show.
  await button('Continue').dblclick()

  // The page of the code names the number it was sent to, of which these are the last four digits.
  await page.getByText('0123').waitFor()
  const right = await readCode(PHONE)
  await enterCode(wrong(right))
  await heard(messages.couldNotConfirmPhone)
  await look('Apply: your code')
  // A refused code stays in the field, so that it can be corrected.
  assert.equal(await code.inputValue(), wrong(right))
  // People copy codes with a gap: "123456" is entered as "123 456" here and has to be accepted all
  // the same.
  await code.fill(`${right.slice(0, 3)} ${right.slice(3)}`)
  await code.press('Enter')
  await seeNextStep()
  for (const answer of [messages.type2Diabetes, messages.iWillPay])
    await page.getByRole('radio', { name: wordsOf(answer) }).click()
  await press('Submit')
  await seeCards()

  const leads = await callsTo('POST', '/api/v1/leads')
  // Comparing the whole list checks the number of requests, too, and a field too many in the body
  // would fail.
  assert.deepEqual(
    leads.map(({ body }) => body),
    [{ first_name: 'Kim', last_name: 'Ray', email: EMAIL }],
  )
  const accounts = await callsTo('POST', '/api/v1/users')
  // The date is made in the page, because the browser's time zone decides which moment its
  // midnight is. Months count from 0, so 4 is May, as in "05/01/1970". The language also comes
  // from the browser: "en-US" gives "en".
  assert.deepEqual(
    accounts.map(({ body }) => body),
    [
      {
        user: {
          primary_email: EMAIL,
          first_name: 'Kim',
          last_name: 'Ray',
          date_of_birth: await page.evaluate(() => new Date(1970, 4, 1).toISOString()),
          tos_accepted: true,
          addresses: [{ type: 'home' }],
          primary_phone: PHONE,
          password: PASSWORD,
        },
        early_qualification_task: { is_complete: false, is_paying_out_of_pocket: true, referrer_url: '' },
        language: await page.evaluate(() => navigator.language.slice(0, 2)),
      },
    ],
  )
})

journey(
  'on a bad line nothing is lost, and the login leads to an account that was made all the same',
  async hands => {
    const { page, look, spoil, mend, logIn } = hands
    const { open, field, button, press, heard, code, fillLead, fillAccount } = signUpOn(hands)
    await open()
    // The wait starts before the click, or else a popup that opens at once could be missed.
    const terms = page.waitForEvent('popup')
    await page.getByRole('link', { name: wordsOf('Terms of Service') }).click()
    await (await terms).waitForURL(/\/tos$/)
    // Opening the terms doesn't accept them: the press on the link leaves the checkbox as it was.
    assert.equal(await page.getByRole('checkbox', { checked: true }).count(), 0)
    await spoil({ path: '/api/v1/leads', drop: true })
    await fillLead()
    await heard(messages.apiError)
    assert.ok(await isFocused(button('Continue')))
    await mend()
    // Half a second gives the journey time to find the address read-only while the lead is on its
    // way.
    await spoil({ path: '/api/v1/leads', delayMs: 500, times: 1 })
    await press('Continue')
    // Another address typed now would get no account.
    await field('Email Address').and(page.locator('[readonly]')).waitFor()

    // The account gets made, but the page never hears of it. As this happens once, the next press
    // reaches the backend again and meets the account that exists, hence the other message.
    await page.route(/\/api\/v1\/users$/, loseAnswer, { times: 1 })
    await fillAccount()
    await heard(messages.apiError)
    await press('Continue')
    await page.getByRole('alert').getByText(wordsOf(messages.genericUserApiError)).waitFor()
    await look('Apply: an account that is made already')
    assert.equal(await field('Mobile Number').inputValue(), PHONE)
    await page.getByRole('link', { name: wordsOf('Log in') }).click()
    await logIn(ACCOUNT, PASSWORD)
    // The login leads to the code and not past it, since the number hasn't been proved yet.
    await code.waitFor()
  },
)

journey('the next day the new password leads back to the code', async hands => {
  const { page, logIn, readCode } = hands
  const { makeAccount, code, enterCode, seeNextStep } = signUpOn(hands)
  await makeAccount()
  await page.reload()
  await logIn(ACCOUNT, PASSWORD)
  await code.waitFor()
  await enterCode(await readCode(PHONE))
  await seeNextStep()
})

journey('a wrong phone number is changed, and gets a code of its own', async hands => {
  const { page, look, spoil, read, readCode } = hands
  const { makeAccount, field, press, heard, code, enterCode, seeNextStep } = signUpOn(hands)
  const phone = field('Mobile Number')
  await makeAccount()
  await press('Edit your phone number')
  assert.equal(await phone.inputValue(), PHONE)
  await phone.fill('')
  await press('Send Code')
  await heard('Required')
  await phone.fill('415-555-0188')
  // After a lost answer the page can't know which of the two numbers the backend holds. Going back
  // to the first one must therefore send a code to it again, which the last of the mails proves.
  await page.route(/\/users\/self$/, loseAnswer, { times: 1 })
  await press('Send Code')
  await heard(messages.apiError)
  await look('Apply: another phone number')
  await phone.fill(PHONE)
  await press('Send Code')
  await code.waitFor()
  assert.equal((await read<Mail[]>('mails')).at(-1)!.to, PHONE)
  await press('Edit your phone number')
  await phone.fill('415-555-0188')
  await press('Send Code')
  await page.getByText('0188').waitFor()

  const first = await readCode('415-555-0188')
  // Sending without a change of the number has to work as well.
  await press('Edit your phone number')
  await press('Send Code')
  await press('Resend Verification Code')
  // Without `times` this lasts, so the second resend fails. The code sent before it must stay
  // good.
  await spoil({ path: '/api/v1/auth/phone/verify/start', status: 500 })
  await press('Resend Verification Code')
  await heard(messages.apiError)
  const last = await readCode('415-555-0188')
  // Two codes can be the same by chance. The first would then be right, and there would be no
  // refusal to wait for.
  if (first !== last) {
    await enterCode(first)
    await heard(messages.couldNotConfirmPhone)
  }
  await enterCode(last)
  await seeNextStep()
})

journey(
  'whose browser is set to Spanish reads Spanish from the account on',
  async hands => {
    const { page, spoil, readCode } = hands
    const { open, fillLead, fillAccount, heard, enterCode } = signUpOn(hands)
    // The first question about the status fails, which brings up the button to try again. Its
    // Spanish words are written out, so a page in English would fail here.
    await spoil({ path: '/api/v1/all-enrollment-statuses', status: 500, times: 1 })
    await open()
    await fillLead()
    await fillAccount()
    await page.getByRole('button', { name: 'Intentar de nuevo' }).click()
    await page.getByRole('heading', { name: 'Verifique su cuenta', level: 1 }).waitFor()
    await enterCode('1')
    await heard('El código de verificación debe tener 6 dígitos')
    await enterCode(await readCode(PHONE))
    await page.getByRole('heading', { name: 'Cuéntenos un poco sobre usted.', level: 1 }).waitFor()
  },
  { locale: 'es-MX' },
)
