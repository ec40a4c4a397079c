// Texts of a form may have placeholders ("{v1}") and tags ("<a>…</a>"). The interpolation of the form says what they stand for,
// by the names of its entries.

import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'

/** "a", "a1": the tag is a link. */
const LINK = /^a\d*$/
/** "v", "v1": the placeholder shows the answer in the field that the entry names. */
const ANSWER = /^v\d*$/
/** "style", "style1", "styleB", "styleCallout": the text in the tag has a style of its own. Some forms write "styl" instead. */
const STYLE = /^style?(\d|[A-Z][a-z]*)*$/

interface LinkEntry {
  /** The address that the link opens. */
  link: string
  /** The name of the browser window in which it opens. */
  target?: string
  /** The size of its text. */
  size?: string
}

/** Mostly, an entry for a link is only the address. */
const readLink = (entry: string | LinkEntry): LinkEntry => ({
  size: 'small',
  ...(typeof entry === 'string' ? { link: entry } : entry),
})

/** Makes what the message formatter needs for a tag. Each family of forms does so with its own text components. */
export interface TagRenderers<Tag> {
  link: (entry: LinkEntry) => Tag
  style: (textProps: Record<string, any>) => Tag
}

/** The fields whose answers the placeholders show. */
export const fieldsInTexts = (interpolation: DynamicFormInterpolation | null | undefined) =>
  Object.entries(interpolation ?? {})
    .filter(([name]) => ANSWER.test(name))
    .map(([, field]) => String(field))

/**
 * Makes the values with which the texts are formatted. An entry with any other name is such a value itself. `answers` has those
 * of `fieldsInTexts`, by the same names: "father.age" is a single key.
 */
export const interpolate = <Tag>(
  interpolation: DynamicFormInterpolation,
  answers: Record<string, unknown>,
  renderers: TagRenderers<Tag>,
): Record<string, unknown> => {
  const valueFor = (name: string, entry: unknown) => {
    if (LINK.test(name)) return renderers.link(readLink(entry as string | LinkEntry))
    if (ANSWER.test(name)) return answers[String(entry)] ?? ''
    if (STYLE.test(name)) return renderers.style((entry ?? {}) as Record<string, any>)
    return entry
  }
  return Object.fromEntries(
    Object.entries(interpolation).map(([name, entry]) => [name, valueFor(name, entry)]),
  )
}
