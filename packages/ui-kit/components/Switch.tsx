import { Capsule, Circle, Flex } from '../core/layout'
import { type ColorToken } from '../core/tokens'
import { useBool } from '../hooks/useBool'
import { Pressable, type PressableProps } from './Pressable'

type SwitchValue = 'on' | 'off'

/** The track and the knob on it, in points. `shift` is the way of the knob from "off" to "on". */
const SIZES = {
  small: { height: 24, width: 40, knob: 20, shift: 16 },
  large: { height: 32, width: 52, knob: 28, shift: 20 },
}

interface Props extends Omit<PressableProps, 'children'> {
  value: SwitchValue
  variant?: keyof typeof SIZES
}

const trackColor = (value: SwitchValue, disabled: boolean): ColorToken => {
  if (disabled) return 'gray300'
  return value === 'on' ? 'funcGreen700' : 'gray700'
}

/** A switch without a text, so it needs an `accessibilityLabel`. The caller keeps its value, for example by `useSwitch`. */
export const Switch = ({ disabled = false, value, variant = 'small', ...rest }: Props) => {
  const { height, width, knob, shift } = SIZES[variant]
  const color = trackColor(value, disabled)
  return (
    <Flex>
      <Pressable
        // Presses up to 8 points beside the switch count as well, since a small one is only 24 high.
        reach={8}
        accessibilityRole="switch"
        aria-checked={value === 'on'}
        {...rest}
        disabled={disabled}
      >
        <Capsule.Animated
          height={height}
          width={width}
          borderWidth="thick"
          animate={{ backgroundColor: color, borderColor: color }}
        >
          <Circle.Animated
            size={knob}
            backgroundColor={disabled ? 'gray700' : 'white'}
            animate={{ x: value === 'on' ? shift : 0 }}
          />
        </Capsule.Animated>
      </Pressable>
    </Flex>
  )
}

/** The value of a switch, and the functions that change it: `toggle`, `on` and `off`. */
export const useSwitch = (initial: SwitchValue = 'off') => {
  const [isOn, operations] = useBool(initial === 'on')
  return [isOn ? 'on' : 'off', operations] as const
}
