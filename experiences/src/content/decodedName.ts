/** A name from an address. One that isn't encoded stays as it is. */
export const decodedName = (name = '') => {
  try {
    return decodeURIComponent(name)
  } catch {
    return name
  }
}
