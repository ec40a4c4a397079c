import { escapeHtml } from '../server/webPage'

export type Link = readonly [address: string, text: string]

/** Creates the HTML of a list of links. */
export const linkList = (links: Link[]) => {
  const items = links.map(
    ([address, text]) => `<li><a href="${escapeHtml(address)}">${escapeHtml(text)}</a></li>`,
  )
  return `<ul>${items.join('')}</ul>`
}
