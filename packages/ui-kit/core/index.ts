export { createText } from './createText'
export { createView } from './createView'
export { Box, Capsule, Circle, Flex, FlexItem, Margin, Overlay, ShiftBy } from './layout'
export { colors, fonts, mapBorderRadiiValuesToSpacing, spacing } from './tokens'
