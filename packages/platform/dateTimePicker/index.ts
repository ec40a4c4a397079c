import { isAndroid } from '../name'
import { AndroidPicker } from './AndroidPicker'
import { IosPicker } from './IosPicker'

/** Lets the person pick a day or a time with the phone's own picker, which is open while this is mounted. */
export const DateTimePicker = isAndroid() ? AndroidPicker : IosPicker
