/*
 * Lays all panes over each other and keeps the closed ones mounted, so switching loses no state.
 */
import { StyleSheet } from 'react-native'
import { Region } from './Region'
import type { PanesProps } from './sharedTypes'

export const Panes = ({ panes }: PanesProps) =>
  panes.map(({ key, isOpen, content }) => (
    <Region key={key} style={StyleSheet.absoluteFill} isCovered={!isOpen} isHidden={!isOpen}>
      {content}
    </Region>
  ))
