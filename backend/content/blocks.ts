import type {
  CalloutBlock,
  ContentBlock,
  ImageBlock,
  MarkDefinition,
  TableBlock,
  TextBlock,
  TextSpan,
  VideoBlock,
} from '@zelto/wire/content'

// Builds the body of an article. A text is one string, or a list of strings and marked parts.

interface Marked {
  text: string
  /** "strong", "em", "underline", "strike-through" or "code". */
  marks: string[]
  href?: string
}

type Part = string | Marked

export const marked = (text: string, ...marks: string[]): Marked => ({ text, marks })
export const strong = (text: string) => marked(text, 'strong')
export const link = (text: string, href: string): Marked => ({ text, marks: [], href })

const textBlock = (parts: Part[], own: Partial<TextBlock> = {}): TextBlock => {
  const markDefs: MarkDefinition[] = []
  const children = parts.map((part): TextSpan => {
    const { text, marks, href }: Marked = typeof part === 'string' ? marked(part) : part
    if (!href) return { _type: 'span', text, marks }
    const _key = `link-${markDefs.length + 1}`
    markDefs.push({ _key, _type: 'link', href })
    return { _type: 'span', text, marks: [...marks, _key] }
  })
  return { _type: 'block', style: 'normal', children, markDefs, ...own }
}

export const paragraph = (...parts: Part[]) => textBlock(parts)
export const heading = (level: 1 | 2 | 3 | 4, text: string) => textBlock([text], { style: `h${level}` })
export const quote = (...parts: Part[]) => textBlock(parts, { style: 'blockquote' })
/** A paragraph of a callout, in the colour of this name. */
export const colored = (color: string, ...parts: Part[]) => textBlock(parts, { style: color })

export const bullet = (level: number, ...parts: Part[]) => textBlock(parts, { listItem: 'bullet', level })
export const step = (level: number, ...parts: Part[]) => textBlock(parts, { listItem: 'number', level })

export const image = (imageSourceUrl: string, caption?: string): ImageBlock => ({
  _type: 'image',
  imageSourceUrl,
  caption,
})

export const video = (url: string): VideoBlock => ({ _type: 'video', url })

export const callout = (color: string, title: string, ...contents: ContentBlock[]): CalloutBlock => ({
  _type: 'calloutBlock',
  color,
  title,
  contents,
})

/** The first row and the first column are headers. */
export const table = (...rows: string[][]): TableBlock => ({
  _type: 'tableField',
  table: { rows: rows.map(cells => ({ cells })) },
  useColumnHeaders: true,
  useRowHeaders: true,
})
