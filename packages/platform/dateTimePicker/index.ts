import { isAndroid } from '../name'
import { AndroidPicker } from './AndroidPicker'
import { IosPicker } from './IosPicker'

/** The system's own picker for a day or a time, which is open as long as the component is there. */
export const DateTimePicker = isAndroid() ? AndroidPicker : IosPicker
