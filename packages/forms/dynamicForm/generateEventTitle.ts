import { findMessage } from './formRules'

/** A title for analytics, in English: "Your Profile Form: Surgeries Page". */
export const generateEventTitle = (heading = '', suffix = 'Form', prefix?: string) =>
  [
    ...(prefix === undefined ? [] : [`${prefix}:`]),
    heading && (findMessage(heading)?.defaultMessage ?? ''),
    suffix,
  ].join(' ')
