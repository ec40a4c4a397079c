import { messages } from '@zelto/translations/enrollment'
import { type Hands, type Text, wordsOf } from '../journey'
import { applicantOn } from './applicantOn'

/** Somebody who has no account yet. */
export const ACCOUNT = 'kim'
export const EMAIL = `${ACCOUNT}@example.com`
export const PHONE = '415-555-0123'
export const PASSWORD = 'Brand#new1'

/** The sign-up in the hands of somebody who wants to be treated. */
export const signUpOn = ({ page }: Hands) => {
  const applicant = applicantOn(page)
  const { field, press, seeTitle } = applicant
  const code = field(messages.verificationCodeSmsVerification)
  const fillLead = async () => {
    await field('First Name').fill('Kim')
    await field('Last Name').fill('Ray')
    await field('Email Address').fill(EMAIL)
    await page.getByRole('checkbox').click()
    await press('Continue')
  }
  const fillAccount = async () => {
    await field('Date of Birth').fill('05/01/1970')
    await field('Mobile Number').fill(PHONE)
    await field('Password').fill(PASSWORD)
    await press('Continue')
  }
  /** Opens the address that people are given. */
  const open = () => page.goto(new URL('/apply/get-started', page.url()).href)
  return {
    ...applicant,
    code,
    open,
    fillLead,
    fillAccount,
    /** All up to the question for the code. */
    makeAccount: async () => {
      await open()
      await fillLead()
      await fillAccount()
      await code.waitFor()
    },
    heard: (text: Text) =>
      page
        .getByRole('alert')
        .filter({ hasText: wordsOf(text) })
        .first()
        .waitFor(),
    enterCode: async (digits: string) => {
      await code.fill(digits)
      await press('Verify')
    },
    seeNextStep: () => seeTitle(messages.tellUsAboutYourself),
  }
}
