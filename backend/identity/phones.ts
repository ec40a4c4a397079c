// Staff and applicants write "415-555-0132", profiles have "+14155550132". Numbers of other countries stay as they are.

export const phoneText = (phone: string | null | undefined) =>
  // The app leaves out the country.
  phone?.replace(/^(?:\+1)?(\d{3})(\d{3})(\d{4})$/, '$1-$2-$3') ?? undefined

export const profilePhone = (phone: string) => phone.replace(/^(\d{3})-?(\d{3})-?(\d{4})$/, '+1$1$2$3')
