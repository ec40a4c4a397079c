/** Matches a single e-mail address, by the rule of browsers for `type="email"`, but requires a dot in the domain. */
export const EMAIL_PATTERN =
  /^[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d](?:[a-z\d-]{0,61}[a-z\d])?(?:\.[a-z\d](?:[a-z\d-]{0,61}[a-z\d])?)+$/i

/**
 * An e-mail address without what phones add to it: a space after one that they suggest, and the full stop that they make of two
 * spaces. No account has an address that ends with a full stop.
 */
export const trimEmail = (typedEmail: string) => typedEmail.trim().replace(/[.\s]+$/, '')

/** A loose check, for logins: whether the text contains something like an e-mail address. */
export const validateEmail = (text: string) => /\S@\S+\.\S/.test(text)

/**
 * Whether the text is a whole American phone number, with or without hyphens. Its area code and the next three digits each begin
 * with 2 to 9. Otherwise 1 650 555 017, whose last digit is missing, would pass as 165-055-5017.
 */
export const validatePhone = (text: string) => /^[2-9]\d{2}-?[2-9]\d{2}-?\d{4}$/.test(text)
