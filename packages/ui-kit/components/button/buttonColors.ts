import { type PressState } from '../../behaviour/PressTarget'
import { type ColorToken } from '../../core/tokens'

/** What the caller of a button has set. Only a "default" button can be pressed. */
export type ButtonState = 'default' | 'disabled' | 'pending'

type Colors = readonly [background: ColorToken, border: ColorToken, content: ColorToken]

interface ColorStates {
  default: Colors
  disabled: Colors
  /** Under a finger or a pointer, and while the button is pending. */
  activated: Colors
}

const solid: ColorStates = {
  default: ['blueBase', 'blueBase', 'white'],
  disabled: ['gray100', 'gray100', 'gray500'],
  activated: ['blue900', 'blue900', 'white'],
}
const solidOnDark: ColorStates = {
  default: ['white', 'white', 'blueBase'],
  disabled: ['gray100', 'gray100', 'gray500'],
  activated: ['blue100', 'blue100', 'blueBase'],
}

/** The colours of all buttons. Those on a dark background have variants of their own, whose names end in "OnDark". */
export const STYLES_PER_VARIANT = {
  solid,
  solidOnDark,
  outline: {
    default: ['transparent', 'blueBase', 'blueBase'],
    disabled: ['transparent', 'gray500', 'gray500'],
    activated: ['transparent', 'blue900', 'blue900'],
  },
  outlineOnDark: {
    default: ['transparent', 'white', 'white'],
    disabled: ['gray100', 'gray100', 'gray500'],
    activated: ['white', 'white', 'blue900'],
  },
  text: {
    default: ['transparent', 'transparent', 'blueBase'],
    disabled: ['transparent', 'transparent', 'gray500'],
    activated: ['transparent', 'transparent', 'blue900'],
  },
  textOnDark: {
    default: ['transparent', 'transparent', 'white'],
    disabled: ['transparent', 'transparent', 'gray500'],
    activated: ['transparent', 'transparent', 'blue100'],
  },
  notification: {
    default: ['white', 'gray300', 'blueBase'],
    disabled: ['gray100', 'gray300', 'gray500'],
    activated: ['blue900', 'blue900', 'white'],
  },
  buttonGroupSolid: solid,
  buttonGroupSolidOnDark: solidOnDark,
  buttonGroupOutline: {
    default: ['transparent', 'blueBase', 'blueBase'],
    disabled: ['transparent', 'gray500', 'gray500'],
    activated: ['blue900', 'blue900', 'white'],
  },
  buttonGroupOutlineOnDark: {
    default: ['transparent', 'white', 'white'],
    disabled: ['transparent', 'gray500', 'gray500'],
    activated: ['blue100', 'blue100', 'blueBase'],
  },
} satisfies Record<string, ColorStates>

export type ButtonVariant = 'solid' | 'outline' | 'text' | 'notification'

/**
 * Everything about a button that changes while it is on the screen, and on which its colours depend: the state that its caller
 * has set, and whether a finger or a pointer is on it.
 */
export interface Permutation extends PressState {
  state: ButtonState
}

/** Which of the three sets of colours in `ColorStates` a button has now. */
export const getStateFromPermutation = ({ hovered, pressed, state }: Permutation): keyof ColorStates => {
  if (state === 'disabled') return 'disabled'
  return state === 'pending' || hovered || pressed ? 'activated' : 'default'
}

interface ColoredButton {
  variant: ButtonVariant | 'buttonGroupSolid' | 'buttonGroupOutline'
  onDarkBg: boolean
  permutation: Permutation
}

/** The colours that a button has now. Its icon and its text have the colour `color`. */
export const buttonColors = ({ variant, onDarkBg, permutation }: ColoredButton) => {
  // The button of a notification is always on the light background of the notification.
  const name = onDarkBg && variant !== 'notification' ? (`${variant}OnDark` as const) : variant
  const colorStates: ColorStates = STYLES_PER_VARIANT[name]
  const [backgroundColor, borderColor, color] = colorStates[getStateFromPermutation(permutation)]
  return { backgroundColor, borderColor, color }
}
