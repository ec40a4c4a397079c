import { Gradient } from '@zelto/platform/gradient'
import { StyleSheet } from 'react-native'
import { useTheme } from '../styled'

const styles = StyleSheet.create({
  mask: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 10, pointerEvents: 'none' },
})

const LEFT_EDGE = { x: 0, y: 0 }
const RIGHT_EDGE = { x: 1, y: 0 }

/** Covers a carousel card with a gradient, so that the card fades to white towards one edge. */
export const Mask = ({ direction }: { direction: 'left' | 'right' }) => (
  <Gradient
    colors={{ start: 'rgba(255, 255, 255, 0)', end: 'rgb(255, 255, 255)' }}
    angle={
      direction === 'right' ? { start: LEFT_EDGE, end: RIGHT_EDGE } : { start: RIGHT_EDGE, end: LEFT_EDGE }
    }
    style={[styles.mask, { borderRadius: useTheme().carouselCardBorderRadius }]}
  />
)
