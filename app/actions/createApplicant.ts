import { birthdayOf } from '@zelto/experiences/signUp/birthdayOf'
import { type AccountValues, type LeadValues } from '@zelto/experiences/signUp/stepValues'
import { readLanguages } from '@zelto/platform/languages'
import { spokenLanguage } from '@zelto/platform/languages/spokenLanguage'
import { messages } from '@zelto/translations/messages'
import { isRefusal, reportProgramError } from '../api/apiError'
import { epLogin as createAccountAndLogIn } from './epLogin'

/** Creates the account of an applicant from the sign-up forms, and logs them in. Rejects with the message to show. */
export const createApplicant = async (
  { firstName, lastName, email, agreeTerms }: LeadValues,
  { dateOfBirth, mobile, password }: AccountValues,
) => {
  try {
    await createAccountAndLogIn({
      user: {
        primary_email: email,
        first_name: firstName,
        last_name: lastName,
        date_of_birth: birthdayOf(dateOfBirth).toISOString(),
        tos_accepted: agreeTerms,
        addresses: [{ type: 'home' }],
        primary_phone: mobile,
        password,
      },
      early_qualification_task: { is_complete: false, is_paying_out_of_pocket: true, referrer_url: '' },
      language: spokenLanguage(readLanguages()),
    })
  } catch (thrown) {
    reportProgramError(thrown)
    // A refusal mostly means that the e-mail address already has an account. That may come from an earlier attempt whose
    // response got lost.
    throw isRefusal(thrown) ? messages.genericUserApiError : messages.apiError
  }
}
