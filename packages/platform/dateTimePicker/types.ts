export interface DateTimePickerProps {
  mode: 'date' | 'time'
  /** What the picker shows first. */
  value: Date
  /** Not every system keeps people from choosing a time outside them. */
  minimumDate?: Date
  maximumDate?: Date
  /** What is chosen. Android shows none. */
  title: string
  confirmLabel: string
  cancelLabel: string
  /** Called once, when the person confirms. With "date" only the day counts, with "time" only hour and minute. */
  onSet: (date: Date) => void
  onDismiss: () => void
}
