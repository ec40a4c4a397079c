/**
 * The pages of the insurance step, each with its number in the form "eligibility". The enrollment portal writes that form, and
 * `eligibilityFlow.ts` decides which page is shown.
 *
 * | page            | what the applicant sees                             | its button leads to                      |
 * | --------------- | --------------------------------------------------- | ---------------------------------------- |
 * | `firstForm`     | questions about the insurance                       | `waiting`                                |
 * | `waiting`       | a spinner and no button                             | depends on the insurer's response        |
 * | `corrections`   | a choice between their own data and the insurer's   | `eligible` or `waiting`                  |
 * | `refused`       | "Something's not right": the insurer has refused    | `secondForm`                             |
 * | `notSaved`      | the same, but the last answers couldn't be saved    | `secondForm`                             |
 * | `secondForm`    | questions about the insurance and the person        | `waiting`                                |
 * | `photos`        | a request for photos of the card                    | `stillChecking`                          |
 * | `eligible`      | the insurance pays                                  | the next step of the enrollment          |
 * | `manualReview`  | people of the programme look into it                | the next step of the enrollment          |
 * | `stillChecking` | the insurer, or people who see the photos, go on    | the next step of the enrollment          |
 *
 * At present, nothing leads to `photos`, but the portal's form contains that page.
 */
export const PAGE_NUMBERS = {
  firstForm: 0,
  waiting: 1,
  eligible: 2,
  corrections: 3,
  refused: 4,
  notSaved: 4,
  secondForm: 5,
  manualReview: 6,
  photos: 7,
  stillChecking: 8,
}
export type Page = keyof typeof PAGE_NUMBERS

/** The pages whose button ends the step. */
export const LAST_PAGES: readonly Page[] = ['eligible', 'manualReview', 'stillChecking']
