/** In bytes. The server refuses larger files, but only after the whole upload. */
export const LARGEST_CARD = 25 * 1024 * 1024

/** Whether a file has a size with which it can be uploaded as the photo of an insurance card. */
export const isCardFile = ({ size }: File) => size > 0 && size <= LARGEST_CARD
