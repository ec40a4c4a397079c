import { useId } from 'react'
import { processColor, StyleSheet, View, type ViewProps } from 'react-native'
import { Defs, LinearGradient, Rect, Stop, Svg } from '../drawing'

/** As shares of the width and the height. It may lie outside of the view. */
interface Point {
  x: number
  y: number
}

interface Props extends ViewProps {
  colors: { start: string; end: string }
  /** The points that have these colours. */
  angle: { start: Point; end: Point }
}

const styles = StyleSheet.create({ view: { overflow: 'hidden' } })

const percent = (share: number) => `${share * 100}%`

/** The colour and its opacity apart: on phones the colour of a stop has none. */
const stopProps = (color: string) => {
  const argb = Number(processColor(color))
  return {
    stopColor: `#${(argb & 0xffffff).toString(16).padStart(6, '0')}`,
    stopOpacity: (argb >>> 24) / 255,
  }
}

/** A view with a linear gradient behind its content. */
export const Gradient = ({ colors, angle: { start, end }, style, children, ...rest }: Props) => {
  const id = useId()
  return (
    <View {...rest} style={[styles.view, style]}>
      <Svg aria-hidden width="100%" height="100%" style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient
            id={id}
            // Not relative to the shape, which would skew the gradient unless the view is a square.
            gradientUnits="userSpaceOnUse"
            x1={percent(start.x)}
            y1={percent(start.y)}
            x2={percent(end.x)}
            y2={percent(end.y)}
          >
            <Stop offset={0} {...stopProps(colors.start)} />
            <Stop offset={1} {...stopProps(colors.end)} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  )
}
