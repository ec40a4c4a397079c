import { ActionSheetIOS } from 'react-native'
import { alert, type DialogButton } from '../dialogs'
import { isAndroid, isIOS } from '../name'

export interface ActionSheetOptions {
  title?: string
  /** The labels of the buttons. At most three, since Android shows no more. */
  options: string[]
  cancelButtonIndex: number
  destructiveButtonIndex?: number
}

const showAsDialog = (sheet: ActionSheetOptions, onChoose: (index: number) => void) => {
  const { title = '', options, cancelButtonIndex, destructiveButtonIndex } = sheet
  const getStyle = (index: number): DialogButton['style'] => {
    if (index === destructiveButtonIndex) return 'destructive'
    return index === cancelButtonIndex ? 'cancel' : undefined
  }
  const buttons = options.map((text, index) => ({
    text,
    style: getStyle(index),
    onPress: () => onChoose(index),
  }))
  // Android's dialogs begin with the last button.
  alert(title, undefined, isAndroid() ? buttons.reverse() : buttons, {
    cancelable: true,
    onDismiss: () => onChoose(cancelButtonIndex),
  })
}

/**
 * Lets the person choose one of several actions: in a sheet on iOS, in a dialog elsewhere. Resolves to the index of the
 * pressed button, or to `cancelButtonIndex` if the person has closed the dialog in another way.
 */
export const showActionSheet = (sheet: ActionSheetOptions) =>
  new Promise<number>(resolve => {
    if (isIOS()) ActionSheetIOS.showActionSheetWithOptions(sheet, resolve)
    else showAsDialog(sheet, resolve)
  })
