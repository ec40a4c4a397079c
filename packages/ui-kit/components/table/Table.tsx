import { BodyText } from '../text/Text'

/** Takes the properties of a table without using them. */
const Notice = (_props: Record<string, unknown>) => (
  <BodyText text="Table and its sub-components are not implemented for native. Please use a different layout." />
)

/** The kit has no tables: this and each of its parts only say so. */
export const Table = Object.assign((_props: Record<string, unknown>) => <Notice />, {
  THead: Notice,
  TBody: Notice,
  TFoot: Notice,
  Tr: Notice,
  Th: Notice,
  ThSortable: Notice,
  ThText: Notice,
  Td: Notice,
  TdText: Notice,
})
