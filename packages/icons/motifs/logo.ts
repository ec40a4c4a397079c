/** The brand's mark, a ring. Its box begins at 0, 0. */
export const ring = (outer: number, inner: number) =>
  `M${outer} 0a${outer} ${outer} 0 0 1 0 ${2 * outer} ${outer} ${outer} 0 0 1 0 ${-2 * outer}z` +
  `m0 ${outer - inner}a${inner} ${inner} 0 0 0 0 ${2 * inner} ${inner} ${inner} 0 0 0 0 ${-2 * inner}z`

/** The brand's name in lower-case letters, in a box of 122 by 48. */
export const wordmark =
  'M6.35 20.6a2.8 2.8 0 0 1 0-5.6h15.87a2.8 2.8 0 0 1 2.29 4.45L11.77 37.4h10.48a2.8 2.8 0 0 1 0 5.6H6.38a2.8 2.8 0 0 1-2.29-4.45L16.83 20.6z' +
  'M28.55 29a14 14 0 0 1 28-.3 2.8 2.8 0 0 1-2.8 2.8H34.53a8.4 8.4 0 0 0 14.43 2.92 2.8 2.8 0 1 1 4.31 3.58A14 14 0 0 1 28.55 29zM50.57 26.5a8.4 8.4 0 0 0-16.04 0z' +
  'M62.05 7.8a2.8 2.8 0 0 1 5.6 0v32.4a2.8 2.8 0 0 1-5.6 0z' +
  'M76.05 10.8a2.8 2.8 0 0 1 5.6 0V15h3a2.8 2.8 0 0 1 0 5.6h-3v14.6a2.2 2.2 0 0 0 2.2 2.2h.8a2.8 2.8 0 0 1 0 5.6h-.8a7.8 7.8 0 0 1-7.8-7.8V20.6h-.6a2.8 2.8 0 0 1 0-5.6h.6z' +
  'M90.45 29a14 14 0 1 1 28 0 14 14 0 0 1-28 0zM104.45 20.6a8.4 8.4 0 1 0 0 16.8 8.4 8.4 0 0 0 0-16.8z'
