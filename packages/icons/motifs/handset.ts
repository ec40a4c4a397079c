/** The handset of a telephone, for a view box of 32 x 32. */
export const handset = {
  d: 'M1.5 14.75c0-10.5 29-10.5 29 0v3.5A1.75 1.75 0 0 1 28.75 20h-6A1.75 1.75 0 0 1 21 18.25v-3c0-1.6-10-1.6-10 0v3A1.75 1.75 0 0 1 9.25 20h-6a1.75 1.75 0 0 1-1.75-1.75z',
  transform: 'rotate(-135 16 16)',
}
