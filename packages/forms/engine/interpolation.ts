// Texts of a form may have placeholders ("{v1}") and tags ("<a>…</a>"). The `interpolation` of the form says what they stand for.
// The name of an entry decides what it means. The servers write forms by this rule, so no ordinary value has such a name.
//
// | name                      | value                                              | stands for                     |
// | ------------------------- | -------------------------------------------------- | ------------------------------ |
// | "a", "a1"                 | an address, or a `LinkEntry`                       | a tag whose text is a link     |
// | "v", "v1"                 | the name of a field, such as "father.age"          | a placeholder for its answer   |
// | "style", "style1",        | properties of a text component, such as the colour | a tag whose text has this look |
// | "styleB", "styleCallout"  |                                                    |                                |
// | any other                 | a text or a number                                 | a placeholder for this value   |

import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'

const LINK = /^a\d*$/
const ANSWER = /^v\d*$/
// Some forms write "styl" instead of "style".
const STYLE = /^style?(\d|[A-Z][a-z]*)*$/

interface LinkEntry {
  /** The address that the link opens. */
  link: string
  /** The name of the browser window in which it opens. */
  target?: string
  /** The size of its text. */
  size?: string
}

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
 * Makes the values with which the texts are formatted. `answers` has those of `fieldsInTexts`, by the same names: "father.age" is
 * a single key.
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
