import { platformName } from '@zelto/platform/name'
import { DialogTarget } from './optionPicker/DialogTarget'
import { MenuTarget } from './optionPicker/MenuTarget'
import { WheelTarget } from './optionPicker/WheelTarget'

const TARGETS = { android: DialogTarget, ios: WheelTarget, web: MenuTarget }

/**
 * A field that opens the system's own list of options when it is pressed: a dialog on Android, a wheel in a sheet on iOS,
 * a menu in a browser. The field looks like its `children`.
 */
export const OptionPickerTarget = TARGETS[platformName]
