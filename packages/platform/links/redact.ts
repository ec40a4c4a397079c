/** What a path segment follows that is a token, or that tells who the person is. */
const SECRET_FOLLOWS = ['confirm', 'reset', 'verify_phone', 'msdk/evalx/contexts']

// A link of the app's own scheme may leave out the slashes: "zeltohealth:confirm/…".
const SECRET_SEGMENT = new RegExp(`(^|[/:])(${SECRET_FOLLOWS.join('|')})/[^/]+`, 'gi')

/** The address as it may stand in reports: without query and fragment, and with "…" for a token in its path. */
export const withoutSecrets = (address: string) =>
  address.replace(/[?#].*/s, '').replace(SECRET_SEGMENT, '$1$2/…')
