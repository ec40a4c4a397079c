import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { hasNativeDriver } from '@zelto/platform/name'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { type ChartLayout } from './chartLayout'

const FLYOUT_RECT_WIDTH = 104
const FLYOUT_RECT_HEIGHT = 67.6
const FLYOUT_RECT_STROKE_WIDTH = 2
const FLYOUT_RECT_RADIUS = 4
/** The least distance between the box and the left edge of the chart. */
const LEAST_LEFT = 34
const SPRING = { stiffness: 400, damping: 40, mass: 1, useNativeDriver: hasNativeDriver }

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: 0,
    top: FLYOUT_RECT_STROKE_WIDTH,
    width: FLYOUT_RECT_STROKE_WIDTH,
    backgroundColor: Colors.calciumBlue500,
  },
  box: {
    position: 'absolute',
    left: 0,
    top: FLYOUT_RECT_STROKE_WIDTH / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: FLYOUT_RECT_STROKE_WIDTH,
    borderRadius: FLYOUT_RECT_RADIUS,
    borderColor: Colors.calciumBlue500,
    backgroundColor: Colors.white,
  },
  value: { fontSize: FontSize[7], fontWeight: '700', color: Colors.calciumBlue900 },
  date: { ...FontWeight.normal, fontSize: FontSize[4], color: Colors.calciumBlue700 },
})

/** Returns the left edge of the box. It is centred above its point `x`, unless it would leave the chart. */
export const clampFlyoutX = (x: number, boxWidth: number, right: number) =>
  Math.max(LEAST_LEFT, Math.min(x - boxWidth / 2, right - boxWidth))

/** Returns a style that moves a view to `x`, with a spring after each change. */
const useSpringToX = (x: number) => {
  const [value] = useState(() => new Animated.Value(x))
  useEffect(() => {
    if (shouldAnimate()) Animated.spring(value, { ...SPRING, toValue: x }).start()
    else value.setValue(x)
  }, [value, x])
  return { transform: [{ translateX: value }] }
}

export interface FlyoutTexts {
  valueText: string
  dateText: string
}

interface Props extends FlyoutTexts {
  x: number
  layout: ChartLayout
}

/** The value and the date of the selected point, at the top of the chart, with a line down to the x axis. */
export const GraphFlyout = ({ x, valueText, dateText, layout: { plot, textScale } }: Props) => {
  const size = { width: FLYOUT_RECT_WIDTH * textScale, minHeight: FLYOUT_RECT_HEIGHT * textScale }
  const line = useSpringToX(x - FLYOUT_RECT_STROKE_WIDTH / 2)
  const box = useSpringToX(clampFlyoutX(x, size.width, plot.right))
  return (
    <>
      <Animated.View style={[styles.line, { height: plot.bottom - FLYOUT_RECT_STROKE_WIDTH }, line]} />
      <Animated.View style={[styles.box, size, box]}>
        <AppText numberOfLines={1} style={styles.value}>
          {valueText}
        </AppText>
        <AppText numberOfLines={1} style={styles.date}>
          {dateText}
        </AppText>
      </Animated.View>
    </>
  )
}
