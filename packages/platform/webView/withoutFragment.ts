/** The address without the part after "#", which only names a place on the page. */
export const withoutFragment = (address: string) => address.replace(/#.*/s, '')
