import { useWindowDimensions } from 'react-native'
import { useIsNarrow } from '../../patientOverview/SidewaysScroll'

const fixed = (width: number) => ({ flexGrow: 0, flexShrink: 0, flexBasis: width, minWidth: width })

/** The names stay in view while the values scroll below them. Only browsers know "sticky". */
const STICKY = { position: 'sticky' as 'relative', left: 0, zIndex: 1, backgroundColor: 'inherit' }

/** The columns of all panels stand below each other. */
export const useCellSizes = () => {
  const { width, fontScale } = useWindowDimensions()
  return {
    label: [fixed(Math.min(250, width * 0.4 * Math.min(fontScale, 1.25))), useIsNarrow() && STICKY],
    // A date has to fit in.
    column: fixed(Math.max(115, 80 * fontScale)),
  }
}
