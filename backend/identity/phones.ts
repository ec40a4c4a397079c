// Staff and applicants use numbers such as "415-555-0132". Profiles contain them as "+14155550132". Both functions leave numbers of
// other countries as they are.

/** Converts a number to "415-555-0132". */
export const phoneText = (phone: string | null | undefined) =>
  // In the app, patients enter numbers without "+1".
  phone?.replace(/^(?:\+1)?(\d{3})(\d{3})(\d{4})$/, '$1-$2-$3') ?? undefined

/** Converts a number to "+14155550132". */
export const profilePhone = (phone: string) => phone.replace(/^(\d{3})-?(\d{3})-?(\d{4})$/, '+1$1$2$3')
