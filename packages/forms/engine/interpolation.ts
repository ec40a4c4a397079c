import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'

// What an entry of an interpolation is for, by its name.

/** "a", "a1": a tag whose text is a link. */
const LINK = /^a\d*$/
/** "v", "v1": an argument that stands for the answer in a field. */
const ANSWER = /^v\d*$/
/** "style1", "styleB", "styleCallout", also without the "e": a tag whose text has a look of its own. */
const STYLE = /^style?(\d|[A-Z][a-z]*)*$/

/** Where a link leads, the browser window for it, and the size of its text. */
interface LinkEntry {
  link: string
  target?: string
  size?: string
}

/** As a rule, an entry is only the address. */
const readLink = (entry: string | LinkEntry): LinkEntry => ({
  size: 'small',
  ...(typeof entry === 'string' ? { link: entry } : entry),
})

/** Each family of forms draws links and styled texts with its own components. */
export interface TagRenderers<Tag> {
  link: (entry: LinkEntry) => Tag
  style: (look: Record<string, any>) => Tag
}

/** The fields whose answers stand in the texts. */
export const namedFields = (interpolation: DynamicFormInterpolation | null | undefined) =>
  Object.entries(interpolation ?? {}).flatMap(([name, value]) => (ANSWER.test(name) ? [String(value)] : []))

/** Gives the arguments and tags with which a text is formatted. What is neither link, answer nor style is used as it is. */
export const interpolate = <Tag>(
  interpolation: DynamicFormInterpolation,
  values: Record<string, unknown>,
  { link, style }: TagRenderers<Tag>,
): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(interpolation).map(([name, value]) => {
      if (LINK.test(name)) return [name, link(readLink(value as string | LinkEntry))]
      if (ANSWER.test(name)) return [name, values[String(value)] ?? '']
      return [name, STYLE.test(name) ? style((value ?? {}) as Record<string, any>) : value]
    }),
  )
