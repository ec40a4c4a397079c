import { ProgressCircle } from '@zelto/components/progress/ProgressCircle'
import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { color } from '@zelto/tokens/color'
import { useEffect, useState } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native'
import { MeterBack, MeterFront } from './meterPictures'
import { StatusIcon, type StatusIconName } from './StatusIcon'

const TURN_MS = 800
/** The smallest space above the ring, which the close button and the status icon need. */
const LEAST_OFFSET = 44
/** The width of the ring in a browser window with little height. */
const SMALLEST_WIDTH = 80

const styles = StyleSheet.create({
  side: { ...StyleSheet.absoluteFill, backfaceVisibility: 'hidden' },
})

/** A picture of the meter, which turns over to show its back. */
const Meter = ({ size, isTurned }: { size: number; isTurned: boolean }) => {
  const [turn] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const movement = Animated.timing(turn, {
      toValue: isTurned ? 180 : 0,
      duration: animationDuration(TURN_MS),
      useNativeDriver: hasNativeDriver,
    })
    movement.start()
    return () => movement.stop()
  }, [turn, isTurned])
  /** The back starts at 180 degrees, so that it is hidden until the meter has turned. */
  const turnedFrom = (angle: number) => {
    const outputRange = [`${angle}deg`, `${angle + 180}deg`]
    return {
      transform: [
        { perspective: 1000 },
        { rotateY: turn.interpolate({ inputRange: [0, 180], outputRange }) },
      ],
    }
  }
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      <Animated.View style={[styles.side, turnedFrom(0)]}>
        <MeterFront width={size} height={size} />
      </Animated.View>
      <Animated.View style={[styles.side, turnedFrom(180)]}>
        <MeterBack width={size} height={size} />
      </Animated.View>
    </View>
  )
}

interface Props {
  percentDone: number
  statusIcon?: StatusIconName
  /** Shows the back of the meter. */
  flipMeter?: boolean
  /** How long the ring takes to fill, in milliseconds. */
  circleAnimationTime?: number
  /** How long a check mark takes to appear, in milliseconds: a greater "speed" is slower. */
  checkSpeed?: number
  progressCircleColor?: string
  /** For screens that centre their content: leaves out the space above the ring. */
  isCentred?: boolean
}

/** A picture of the meter in a ring that shows the progress. Its size depends on the height of the window. */
export const ZMCircle = ({
  percentDone,
  statusIcon,
  flipMeter = false,
  circleAnimationTime = 1000,
  checkSpeed = 1200,
  progressCircleColor = color.chlorineGreen500,
  isCentred = false,
}: Props) => {
  const circleWidth = Math.max(SMALLEST_WIDTH, (useWindowDimensions().height - 50) / 4)
  return (
    <View style={!isCentred && { marginTop: Math.max(circleWidth - 85, LEAST_OFFSET) }}>
      <ProgressCircle
        percent={percentDone}
        animationTime={animationDuration(circleAnimationTime)}
        borderWidth={8}
        radius={circleWidth / 2}
        color={progressCircleColor}
        shadowColor={color.carbonGray200}
      >
        <Meter size={circleWidth / 1.6} isTurned={flipMeter} />
      </ProgressCircle>
      <StatusIcon name={statusIcon} circleWidth={circleWidth} checkDuration={checkSpeed} />
    </View>
  )
}
