import { animationDuration } from '@zelto/platform/animationDuration'
import { type TransitionValues, useTransition } from '@zelto/platform/transition'
import { colors, type ColorToken } from './tokens'

type Colors = 'backgroundColor' | 'borderColor' | 'color'

/** Colours are tokens. `x` and `y` move the element by points, without changing the layout. */
export type AnimatedValues = Omit<TransitionValues, Colors> & Partial<Record<Colors, ColorToken>>

export interface AnimationProps {
  /** Whenever these values change, the element moves to them. */
  animate?: AnimatedValues
  /** The values with which the element appears. Without them it appears with those of `animate`. */
  initial?: AnimatedValues
  transition?: { type?: 'timing'; duration?: number }
}

const isColor = (name: string): name is Colors => /color$/i.test(name)

const withColors = (values: AnimatedValues) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      isColor(name) ? colors[value as ColorToken] : value,
    ]),
  ) as TransitionValues

/** The style of an Animated element, which changes gradually whenever the values of `animate` change. */
export const useAnimation = ({ animate = {}, initial, transition }: AnimationProps) =>
  useTransition(
    withColors(animate),
    animationDuration(transition?.duration ?? 300),
    initial && withColors(initial),
  )
