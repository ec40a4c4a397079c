/** Finds a link of the form "[label](address)". The address may have brackets itself. */
const LINK = /\[([^[\]]*)\]\(((?:[^()\n]|\([^()\n]*\))*)\)/

/**
 * Splits a text of the bot at its first link, the only one that can be pressed. Without a link, the whole text is in `before`.
 */
export const splitAtLink = (text: string) => {
  const found = LINK.exec(text)
  if (!found) return { before: text, label: '', address: '', after: '' }
  const [link, label = '', address = ''] = found
  return {
    before: text.slice(0, found.index),
    label,
    address,
    after: text.slice(found.index + link.length),
  }
}
