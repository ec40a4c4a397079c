/** A filled check mark round 0, 0: 19.4 wide and 15.8 high. */
export const checkMark =
  'M-6.66-.84-2.81 3 6.6-7.28a1.9 1.9 0 0 1 2.8 2.56L-1.35 7.03a1.9 1.9 0 0 1-2.74.06L-9.34 1.84a1.9 1.9 0 0 1 2.68-2.68z'
