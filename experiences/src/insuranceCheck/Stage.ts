export const Stage = {
  LOADING: 'loading',
  /** The first answer was a refusal. What was entered is shown. */
  TROUBLESHOOTING: 'troubleshooting',
  /** It is entered once more, with the name and the birth date. */
  TROUBLESHOOT_INPUT: 'troubleshooting_input',
  POLLING: 'polling',
  INPUT: 'input',
  ELIGIBLE: 'eligible',
  /** Also after the card was uploaded. */
  INELIGIBLE: 'ineligible',
  TIMEOUT: 'timeout',
  /** The wait after the second entry. */
  POLLING_TWO: 'polling_two',
  /** Covered, but the insurer has other data. The applicant chooses which to keep. */
  CORRECT_INFORMATION: 'correct_information',
  UPLOAD: 'upload',
} as const

export type Stage = (typeof Stage)[keyof typeof Stage]
