import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type ReactElement } from 'react'

/** What the labelled fields have in common. */
export interface LabeledFieldProps {
  labelMessage?: ZeltoIntlMessage
  /** Stands beside the label. */
  helperText?: ZeltoIntlMessage
  /** The space between label and helper text. */
  spacerSize?: number
  /** Gives the field a large label. */
  isLarge?: boolean
  /** Stands right of the field; as a rule an `InlineDescription`. */
  inlineDescription?: ReactElement
  /** The error that the form found. */
  errorText?: ZeltoIntlMessage
  /** The caller's own error. It hides the form's. */
  errorMessage?: ZeltoIntlMessage
  testID?: string
}
