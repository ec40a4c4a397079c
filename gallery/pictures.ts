/**
 * Turns SVG shapes into data URIs, so the pictures need no network. Shapes are drawn on a ground
 * of 300 by 200 and scaled to the requested size; with "slice" they fill it and lose what sticks
 * out. The encoding is needed because a bare # of a colour would start a fragment and cut the
 * picture off.
 */
const draw = (width: number, height: number, shapes: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 300 200" preserveAspectRatio="xMidYMid slice">${shapes}</svg>`,
  )}`

const SALAD = `<rect width="300" height="200" fill="#d9b98f"/>
  <circle cx="150" cy="100" r="84" fill="#fff"/><circle cx="150" cy="100" r="66" fill="#e8eef0"/>
  <path d="M95 105q15-50 60-48t52 50q-20 45-60 42t-52-44z" fill="#6fae4e"/>
  <path d="M110 95q25-30 50-8t-12 36-38-28z" fill="#8fc766"/>
  <circle cx="170" cy="82" r="16" fill="#e0503f"/><circle cx="186" cy="118" r="13" fill="#e0503f"/>
  <ellipse cx="132" cy="122" rx="20" ry="15" fill="#fff"/><circle cx="132" cy="122" r="8" fill="#f6b93b"/>`

/**
 * At 200 by 200 the sides are cropped, leaving x from 50 to 250. The shoulders span 70 to 230, so
 * they stay whole.
 */
const PERSON = `<rect width="300" height="200" fill="#9fd0e8"/><circle cx="150" cy="84" r="40" fill="#c98f6b"/>
  <path d="M108 82q0-52 42-52t42 52q-16-24-42-24t-42 24z" fill="#4a2f23"/>
  <path d="M70 200q6-66 80-66t80 66z" fill="#2d6f9e"/>`

/** Pictures as the app gets them, without any other host. */
export const pictures = {
  good: { uri: draw(600, 400, SALAD) },
  thumbnail: { uri: draw(30, 20, SALAD) },
  person: { uri: draw(200, 200, PERSON) },
  broken: { uri: 'data:image/png;base64,AAAA' },
  withHeaders: { uri: draw(600, 400, SALAD), headers: { Authorization: 'sample' } },
}
