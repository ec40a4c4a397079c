import { type DynamicFormInterpolation } from '@zelto/wire/dynamicForm'

const LINK = /^a\d*$/
const ANSWER = /^v\d*$/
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

/** What makes the tags of a text. */
export interface TagRenderers<Tag> {
  link: (entry: LinkEntry) => Tag
  style: (look: Record<string, any>) => Tag
}

/** The fields whose answers the texts name. */
export const namedFields = (interpolation: DynamicFormInterpolation | null | undefined) =>
  Object.entries(interpolation ?? {}).flatMap(([name, value]) => (ANSWER.test(name) ? [String(value)] : []))

/** What a form's text is formatted with. The name of each entry tells how it is meant. */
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
