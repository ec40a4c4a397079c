import MarkdownIt from 'markdown-it'

interface TextPiece {
  text: string
  /** Only a link has one. */
  url?: string
}

/**
 * How an address without "https://" ends. The endings of countries are words, too: where the blank between two sentences
 * is missing, as in "eggs.Is", they would make a link.
 */
const ENDINGS = ['com', 'edu', 'gov', 'net', 'org']

const createFinder = (...rules: string[]) => {
  const markdown = new MarkdownIt('zero', { linkify: true }).enable(rules)
  // "www.example.com" is a link, "//example.com" isn't.
  markdown.linkify.add('//', null).set({ fuzzyLink: true }).tlds(ENDINGS)
  return (text: string) => {
    const pieces: TextPiece[] = []
    let url = ''
    for (const token of markdown.parseInline(text, {})[0]?.children ?? [])
      if (token.type === 'text') pieces.push(url ? { text: token.content, url } : { text: token.content })
      else url = String(token.attrGet('href') ?? '')
    return pieces
  }
}

/** Divides a text at its web and mail addresses and at its Markdown links. All other Markdown stays as it is. */
export const findLinks = createFinder('link', 'linkify')

/** Divides a plain text at its web and mail addresses. */
export const findAddresses = createFinder('linkify')
