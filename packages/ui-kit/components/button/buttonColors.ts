import { type PressState } from '../../behaviour/PressTarget'
import { type ColorToken } from '../../core/tokens'

export type ButtonState = 'default' | 'disabled' | 'pending'

type Colors = readonly [background: ColorToken, border: ColorToken, content: ColorToken]
interface ColorStates {
  default: Colors
  disabled: Colors
  /** Under a finger or a pointer, and while it is pending. */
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

type Variant = keyof typeof STYLES_PER_VARIANT
export type ButtonVariant = 'solid' | 'outline' | 'text' | 'notification'

export interface Permutation extends PressState {
  state: ButtonState
}

export const getStateFromPermutation = ({ hovered, pressed, state }: Permutation): keyof ColorStates => {
  if (state === 'disabled') return 'disabled'
  return state === 'pending' || hovered || pressed ? 'activated' : 'default'
}

/** The colours of a button: background, border and content. A notification's button has only one look. */
export const buttonColors = (
  variant: ButtonVariant | 'buttonGroupSolid' | 'buttonGroupOutline',
  onDarkBg: boolean,
  permutation: Permutation,
): Colors => {
  const name: Variant = onDarkBg && variant !== 'notification' ? `${variant}OnDark` : variant
  return STYLES_PER_VARIANT[name][getStateFromPermutation(permutation)] as Colors
}
