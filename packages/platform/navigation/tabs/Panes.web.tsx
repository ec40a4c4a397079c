import { StyleSheet } from 'react-native'
import { Region } from '../Region'
import type { PanesProps } from '../sharedTypes'

/** Shows one of several panes. The others keep their state. */
export const Panes = ({ panes }: PanesProps) =>
  panes.map(({ key, isOpen, content }) => (
    <Region key={key} style={StyleSheet.absoluteFill} isHidden={!isOpen}>
      {content}
    </Region>
  ))
