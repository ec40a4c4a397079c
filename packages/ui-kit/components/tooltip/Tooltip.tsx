import { BodyText } from '../text/Text'

/** The kit only has the bubble of a tooltip: this says so, whatever its properties. */
export const Tooltip = (_props: Record<string, unknown>) => (
  <BodyText text="Tooltips are not implemented for native yet." />
)
