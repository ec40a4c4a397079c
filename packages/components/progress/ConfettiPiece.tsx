import { useRepeatedMovement } from '@zelto/platform/repeatedMovement'
import { useMemo, useState } from 'react'
import { Animated } from 'react-native'
import { fallingPlaces } from './fallingPlaces'

const COLORS = [
  'rgb(84, 132, 164)',
  'rgb(35, 175, 255)',
  'rgb(230, 66, 56)',
  'rgb(0, 156, 122)',
  'rgb(240, 39, 141)',
  'rgb(255, 149, 0)',
  'rgb(150, 97, 180)',
]

const SMALL = { width: 8, height: 4.5, borderRadius: 1 }
const LARGE = { width: 11, height: 5.5, borderRadius: 2 }

const between = (low: number, high: number) => low + Math.random() * (high - low)
const angle = () => Math.round(between(-220, 220))

interface Props {
  index: number
  /** The size of the area in which the piece falls. */
  width: number
  height: number
}

/** One piece of a `ConfettiOverlay`. It falls over and over, in a random way of its own. */
export const ConfettiPiece = ({ index, width, height }: Props) => {
  // The lengths are shares of the area, so that the piece goes on in the same way when a phone is turned.
  const [path] = useState(() => ({
    left: Math.random(),
    start: Math.random(),
    sway: between(-1 / 3, 1 / 3),
    angles: [angle(), angle()] as const,
    backgroundColor: COLORS[Math.floor(Math.random() * COLORS.length)],
    duration: between(2000, 6000),
  }))
  const places = useMemo(() => fallingPlaces(path, width, height), [path, width, height])
  const { style, ...movement } = useRepeatedMovement(places, path.duration)
  return (
    <Animated.View
      {...movement}
      style={[
        { position: 'absolute', top: 0, left: path.left * width, backgroundColor: path.backgroundColor },
        index % 5 === 0 ? SMALL : LARGE,
        style,
      ]}
    />
  )
}
