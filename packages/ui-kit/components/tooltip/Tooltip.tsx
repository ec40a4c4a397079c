import { BodyText } from '../text/Text'

/** Not there yet: it only says so, whatever its properties. */
export const Tooltip = (_props: Record<string, unknown>) => (
  <BodyText text="Tooltips are not implemented for native yet." />
)
