import { animationDuration } from '@zelto/platform/animationDuration'
import { type TransitionValues, useTransition } from '@zelto/platform/transition'
import { colors, type ColorToken } from './tokens'

type Colors = 'backgroundColor' | 'borderColor' | 'color'

/** Colours are tokens, everything else points or shares. `x` and `y` shift without changing the layout. */
export type AnimatedValues = Omit<TransitionValues, Colors> & Partial<Record<Colors, ColorToken>>

export interface AnimationProps {
  /** Whenever these values change, the element moves to them. */
  animate?: AnimatedValues
  /** What it starts from when it is first shown. */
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

/** The style of an Animated element. */
export const useAnimation = ({ animate = {}, initial, transition }: AnimationProps) =>
  useTransition(
    withColors(animate),
    animationDuration(transition?.duration ?? 300),
    initial && withColors(initial),
  )
