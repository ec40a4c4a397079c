/** Decodes a name that was part of an address. A name with a "%" that isn't encoded stays as it is. */
export const decodedName = (name = '') => {
  try {
    return decodeURIComponent(name)
  } catch {
    return name
  }
}
