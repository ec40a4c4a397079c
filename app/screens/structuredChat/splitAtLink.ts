/** A link as "[label](address)". The address may hold brackets of its own. */
const LINK = /\[([^[\]]*)\]\(((?:[^()\n]|\([^()\n]*\))*)\)/

/** Finds the first link of a text, the only one that counts. */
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
