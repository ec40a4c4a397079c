import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type ReactElement } from 'react'

/** The properties that all labelled fields have in common. */
export interface LabeledFieldProps {
  /** Shown above the field. An `Input` only shows messages of the catalogs: a plain text is its name for screen readers. */
  labelMessage?: ZeltoIntlMessage
  /** Shown beside the label. */
  helperText?: ZeltoIntlMessage
  /** The space between label and helper text. */
  spacerSize?: number
  /** Makes the label large. */
  isLarge?: boolean
  /** Shown after the field, on the same line. Usually an `InlineDescription`. */
  inlineDescription?: ReactElement
  /** Shown below the field. In a form, this is the error of its validation. */
  errorText?: ZeltoIntlMessage
  /** An error of the caller, shown in place of `errorText`. */
  errorMessage?: ZeltoIntlMessage
  testID?: string
}
