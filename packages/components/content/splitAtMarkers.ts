/**
 * Finds markers such as "2)". Texts in parentheses are matched first, also with others inside: "(call (800) 555-0100)". So the
 * end of "(below 70)" isn't taken for a marker. A parenthesis that isn't closed in its line doesn't count.
 */
const PARENTHESES_OR_MARKER = /\((?:[^()\n]|\([^()\n]*\))*\)|(\d+)\)/g

/** Splits a text such as "First: 1) Eat 2) Rest" at its markers: `textBefore` is "First:", and the `items` are "Eat" and "Rest". */
export const splitAtMarkers = (text: string) => {
  const markers = [...text.matchAll(PARENTHESES_OR_MARKER)]
    .map(({ 0: marker, 1: number, index }) => ({ number, start: index, end: index + marker.length }))
    .filter(({ number }) => number !== undefined)
  return {
    textBefore: text.slice(0, markers[0]?.start).trim(),
    items: markers.map(({ number, end }, index) => ({
      number,
      text: text.slice(end, markers[index + 1]?.start).trim(),
    })),
  }
}
