import { Gradient } from '@zelto/platform/gradient'
import { StyleSheet } from 'react-native'
import { useTheme } from '../styled'

const styles = StyleSheet.create({
  mask: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 10, pointerEvents: 'none' },
})

const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

/** Fades a card out towards one of its edges. */
export const Mask = ({ direction }: { direction: 'left' | 'right' }) => (
  <Gradient
    colors={{ start: 'rgba(255, 255, 255, 0)', end: 'rgb(255, 255, 255)' }}
    angle={direction === 'right' ? { start: LEFT, end: RIGHT } : { start: RIGHT, end: LEFT }}
    style={[styles.mask, { borderRadius: useTheme().carouselCardBorderRadius }]}
  />
)
