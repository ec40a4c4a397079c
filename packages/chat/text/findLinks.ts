import MarkdownIt from 'markdown-it'

interface TextPiece {
  text: string
  /** Only links have one. */
  url?: string
}

/**
 * The endings by which an address without "https://" is recognized. Those of countries aren't among them, because some are also
 * words: if the blank between two sentences is missing, "eggs.Is" would become a link.
 */
const TOP_LEVEL_DOMAINS = ['com', 'edu', 'gov', 'net', 'org']

/** Creates a function that divides a text into links and the texts between them. `rules` are those of markdown-it. */
const createLinkFinder = (...rules: string[]) => {
  // The preset "zero" knows no Markdown at all, and `enable` adds the rules for links.
  const markdown = new MarkdownIt('zero', { linkify: true }).enable(rules)
  markdown.linkify
    // An address without "https://", such as "www.example.com", is a link, too ...
    .set({ fuzzyLink: true })
    .tlds(TOP_LEVEL_DOMAINS)
    // ... but not one that begins with "//": null removes the rule that the library has for this beginning.
    .add('//', null)

  return (text: string) => {
    const pieces: TextPiece[] = []
    let url = ''
    for (const token of markdown.parseInline(text, {})[0]?.children ?? []) {
      if (token.type === 'link_open') url = String(token.attrGet('href'))
      if (token.type === 'link_close') url = ''
      if (token.type === 'text') pieces.push(url ? { text: token.content, url } : { text: token.content })
    }
    return pieces
  }
}

/** Finds web addresses, e-mail addresses and Markdown links. Any other Markdown stays as it is. */
export const findLinks = createLinkFinder('link', 'linkify')

/** Finds web addresses and e-mail addresses. */
export const findAddresses = createLinkFinder('linkify')
