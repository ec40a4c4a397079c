import { LOW_FOR_ANNOUNCEMENT, useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { color } from '@zelto/tokens/color'
import { type ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'

/** The discs from the largest to the smallest: their width as a share of the first one's, and their opacity. */
const DISCS = [
  { share: 1, opacity: 0.22 },
  { share: 0.8, opacity: 0.3 },
  { share: 0.6, opacity: 0.5 },
]

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
  disc: { position: 'absolute' },
})

const circle = (size: number): ViewStyle => ({ width: size, height: size, borderRadius: size / 2 })

interface Props {
  /** The width of the largest disc. */
  size: number
  /** The width of the drawing. */
  drawingSize: number
  /** Whether the drawing has a white disc below it. For drawings of thin lines. */
  hasWhiteDisc?: boolean
  children: ReactNode
}

/** A drawing that tells of a success, with light blue discs behind it. */
export const SuccessDiscs = ({ size, drawingSize, hasWhiteDisc = false, children }: Props) => {
  // In a low window, discs larger than their drawing would push the page's button out of view.
  const width = useIsLowWindow(LOW_FOR_ANNOUNCEMENT) ? drawingSize : size
  return (
    <View style={[styles.center, circle(width)]}>
      {DISCS.map(({ share, opacity }) => (
        <View
          key={share}
          style={[styles.disc, circle(share * width), { opacity, backgroundColor: color.oxygenBlue300 }]}
        />
      ))}
      {hasWhiteDisc && <View style={[styles.disc, circle(drawingSize), { backgroundColor: color.white }]} />}
      {/* Browsers would draw an icon that has no view around it below the discs. */}
      <View>{children}</View>
    </View>
  )
}
