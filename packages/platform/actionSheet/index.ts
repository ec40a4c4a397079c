import { ActionSheetIOS } from 'react-native'
import { alert } from '../dialogs'
import { isAndroid, isIOS } from '../name'

export interface ActionSheetOptions {
  title?: string
  /** At most three, as Android shows no more. */
  options: string[]
  cancelButtonIndex: number
  destructiveButtonIndex?: number
}

/**
 * Lets the user choose one of several actions: in a sheet on iOS, in a dialog elsewhere. Resolves to the index of the
 * option, which is that of "Cancel" if the user closes the sheet without a choice.
 */
export const showActionSheet = (sheet: ActionSheetOptions) =>
  new Promise<number>(resolve => {
    if (isIOS()) return ActionSheetIOS.showActionSheetWithOptions(sheet, resolve)

    const { title = '', options, cancelButtonIndex, destructiveButtonIndex } = sheet
    const styles = { [cancelButtonIndex]: 'cancel', [destructiveButtonIndex ?? -1]: 'destructive' } as const
    const buttons = options.map((text, index) => ({
      text,
      style: styles[index],
      onPress: () => resolve(index),
    }))
    // Android puts the last button first.
    alert(title, undefined, isAndroid() ? buttons.reverse() : buttons, {
      cancelable: true,
      onDismiss: () => resolve(cancelButtonIndex),
    })
  })
