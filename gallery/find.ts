/** Case and accents make no difference. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Mark}/gu, '')
    .toLowerCase()

/**
 * The things that have all of these words in one of their texts, or in all of them together. The shorter that text is, the
 * more of it was asked for: its thing comes first.
 */
export const find = <Thing>(things: Thing[], textsOf: (thing: Thing) => string[], words: string) => {
  const wanted = plain(words).split(/\s+/)
  return things
    .map(thing => {
      const texts = textsOf(thing).map(plain)
      const found = [...texts, texts.join(' ')].filter(text => wanted.every(word => text.includes(word)))
      return { thing, length: Math.min(...found.map(text => text.length)) }
    })
    .filter(({ length }) => length < Infinity)
    .sort((a, b) => a.length - b.length)
    .map(({ thing }) => thing)
}
