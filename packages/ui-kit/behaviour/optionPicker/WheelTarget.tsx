/*
 * Shows the closed field as a button and mounts the sheet only while it is open, so each opening
 * places the wheel by the current `value` and forgets an unconfirmed turn.
 */
import { useState } from 'react'
import { PickerButton, type PickerTargetProps } from './PickerButton'
import { WheelSheet } from './WheelSheet'

/** For iOS: a press on the field opens a sheet with the system's wheel. */
export const WheelTarget = <Value extends string | number>({
  prompt,
  options,
  value,
  onChange,
  onFocus,
  onBlur,
  doneLabel,
  disabled,
  testID,
  ref,
  children,
}: PickerTargetProps<Value>) => {
  const [isSheetOpen, setSheetOpen] = useState(false)
  const openSheet = () => {
    setSheetOpen(true)
    onFocus?.()
  }
  // Runs for "Done" as well as for a press above the sheet; after "Done", `onChange` has already
  // been called when `onBlur` is.
  const closeSheet = () => {
    setSheetOpen(false)
    onBlur?.()
  }
  return (
    <>
      <PickerButton {...{ prompt, options, value, disabled, testID, ref }} onPress={openSheet}>
        {children}
      </PickerButton>
      {isSheetOpen && (
        <WheelSheet {...{ prompt, options, value, doneLabel }} onChange={onChange} onClose={closeSheet} />
      )}
    </>
  )
}
