/*
 * Wraps a dropdown in a labelled form element and divides the props between them: those about the
 * label, the helper text and the outer style go to the element, the rest to the dropdown, which
 * also receives the label as its `title`.
 */
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type ComponentType, useId } from 'react'
import { type StyleProp, type ViewStyle } from 'react-native'
import { type LabeledFieldProps } from '../forms/LabeledFieldProps'
import { LabeledFormElement } from '../forms/LabeledFormElement'

type LabelProps = Pick<LabeledFieldProps, 'labelMessage' | 'helperText' | 'spacerSize' | 'isLarge'> & {
  /** Added to the dropdown together with its label. */
  style?: StyleProp<ViewStyle>
}

/** Makes a variant of a dropdown that has a label above it. */
export const withLabel = <Props extends { title?: ZeltoIntlMessage }>(
  Dropdown: ComponentType<Props>,
  { isLargeByDefault = false } = {},
) => {
  const WithLabel = ({
    labelMessage,
    helperText,
    spacerSize,
    isLarge = isLargeByDefault,
    style,
    ...dropdown
  }: Omit<Props, 'title' | 'style'> & LabelProps) => {
    // Shared by the element and the dropdown, so that screen readers can read the helper text with
    // the dropdown. Without a helper text the dropdown gets no reference, as it would point to
    // nothing.
    const helperId = useId()
    return (
      <LabeledFormElement {...{ helperId, labelMessage, helperText, spacerSize, isLarge, style }}>
        <Dropdown
          {...(dropdown as unknown as Props)}
          title={labelMessage}
          aria-describedby={helperText ? helperId : undefined}
        />
      </LabeledFormElement>
    )
  }
  return WithLabel
}
