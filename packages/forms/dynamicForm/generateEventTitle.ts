import { findMessage } from './formRules'

/**
 * Makes the title of a form or a page for analytics, always in English: "Your Profile Form: Surgeries Page". `heading` is the
 * path of its heading, and `prefix` the title of the form to which a page belongs.
 */
export const generateEventTitle = (heading = '', suffix = 'Form', prefix?: string) =>
  [
    ...(prefix === undefined ? [] : [`${prefix}:`]),
    heading && (findMessage(heading)?.defaultMessage ?? ''),
    suffix,
  ].join(' ')
