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
