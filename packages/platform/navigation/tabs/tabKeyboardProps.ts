import type { TabKeyboardProps } from '../sharedTypes'

/** On phones the system moves the focus of a connected keyboard. */
export const tabKeyboardProps: TabKeyboardProps = () => ({})
