/** The path segment after one of these is a token or identifies the user. */
const BEFORE_SECRET = ['confirm', 'reset', 'verify_phone', 'msdk/evalx/contexts']

// Links with the app's own scheme may have no slashes: "zeltohealth:confirm/…".
const SECRET_SEGMENT = new RegExp(`(^|[/:])(${BEFORE_SECRET.join('|')})/[^/]+`, 'gi')

/** Makes an address safe for reports: removes its query and fragment, and replaces a secret in its path with "…". */
export const withoutSecrets = (address: string) =>
  address.replace(/[?#].*/s, '').replace(SECRET_SEGMENT, '$1$2/…')
