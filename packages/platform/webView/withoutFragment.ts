/** The address without the part after "#", which only names a place on the page. */
export const withoutFragment = (address: string) => address.replace(/#.*/s, '')

/** Whether an address names a place on this page, so that the page only scrolls there. */
export const isPlaceOnPage = (address: string, pageAddress: string) =>
  address.includes('#') && withoutFragment(address) === withoutFragment(pageAddress)
