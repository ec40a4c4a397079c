import { Keyboard } from 'react-native'

/** Closes the on-screen keyboard and takes the focus off the field that opened it. */
export const hideKeyboard = () => Keyboard.dismiss()
