import { hasMotion } from '@zelto/platform/animationDuration/hasMotion'
import { hasNativeDriver } from '@zelto/platform/name'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { type ChartLayout } from './chartLayout'

const WIDTH = 104
const HEIGHT = 67.6
const LINE_WIDTH = 2
/** How close to the left side it may come. */
const LEAST_LEFT = 34
const SPRING = { stiffness: 400, damping: 40, mass: 1, useNativeDriver: hasNativeDriver }

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: 0,
    top: LINE_WIDTH,
    width: LINE_WIDTH,
    backgroundColor: Colors.calciumBlue500,
  },
  box: {
    position: 'absolute',
    left: 0,
    top: LINE_WIDTH / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: LINE_WIDTH,
    borderRadius: 4,
    borderColor: Colors.calciumBlue500,
    backgroundColor: Colors.white,
  },
  value: { fontSize: FontSize[7], fontWeight: '700', color: Colors.calciumBlue900 },
  date: { ...FontWeight.normal, fontSize: FontSize[4], color: Colors.calciumBlue700 },
})

/** Where the box begins: above its point as far as the chart has room for it. */
export const flyoutLeft = (x: number, boxWidth: number, right: number) =>
  Math.max(LEAST_LEFT, Math.min(x - boxWidth / 2, right - boxWidth))

/** Follows a changed place with a spring. */
const useSpring = (place: number) => {
  const [value] = useState(() => new Animated.Value(place))
  useEffect(() => {
    if (hasMotion()) Animated.spring(value, { ...SPRING, toValue: place }).start()
    else value.setValue(place)
  }, [value, place])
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
export const ChartFlyout = ({ x, valueText, dateText, layout: { plot, textScale } }: Props) => {
  const size = { width: WIDTH * textScale, minHeight: HEIGHT * textScale }
  const line = useSpring(x - LINE_WIDTH / 2)
  const box = useSpring(flyoutLeft(x, size.width, plot.right))
  return (
    <>
      <Animated.View style={[styles.line, { height: plot.bottom - LINE_WIDTH }, line]} />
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
