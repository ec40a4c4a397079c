export interface DateTimePickerProps {
  mode: 'date' | 'time'
  /** What the picker shows first. */
  value: Date
  /**
   * Limits for "date". With "time", not every picker keeps people within them, so the caller has to check the result.
   */
  minimumDate?: Date
  maximumDate?: Date
  /** Says what is being chosen. Android doesn't show it. */
  title: string
  confirmLabel: string
  cancelLabel: string
  /**
   * Called once, when the person confirms. With "date", only the day of the result was chosen; with "time", only the
   * hour and the minute.
   */
  onSet: (date: Date) => void
  /** Called when the person closes the picker without a choice. */
  onDismiss: () => void
}
