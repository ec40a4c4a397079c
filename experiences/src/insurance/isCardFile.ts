/** In bytes. The website refuses more, but only once all of it has arrived. */
export const LARGEST_CARD = 25 * 1024 * 1024

/** Whether a chosen file can be the picture of a card. */
export const isCardFile = ({ size }: File) => size > 0 && size <= LARGEST_CARD
