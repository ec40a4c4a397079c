import { MAX_HEADING_SCALE } from '@zelto/platform/headings/HeadingText'
import { Row } from '../layout/layout'
import { breakAtSlash } from '../text/breakAtSlash'
import { HelperText, Label, LabelLarge } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'
import { type LabeledFieldProps } from './LabeledFieldProps'

export interface FormElementLabelProps extends Pick<
  LabeledFieldProps,
  'labelMessage' | 'helperText' | 'spacerSize' | 'isLarge'
> {
  /** The id by which the field refers to its label, for screen readers. */
  labelId?: string
  /** The id by which the field refers to the helper text. */
  helperId?: string
}

/** The label of a field, with a helper text beside it. */
export const FormElementLabel = ({
  labelMessage,
  helperText,
  spacerSize = 12,
  isLarge = false,
  labelId,
  helperId,
}: FormElementLabelProps) => {
  const LabelText = isLarge ? LabelLarge : Label
  const label = useMessageText(labelMessage)
  const helper = useMessageText(helperText)
  return (
    <Row alignItems="baseline" style={{ flexWrap: 'wrap', columnGap: spacerSize }}>
      <LabelText
        nativeID={labelId}
        maxFontSizeMultiplier={isLarge ? MAX_HEADING_SCALE : undefined}
        // Without `minWidth`, a browser never makes a label narrower than its longest word.
        style={{ flexShrink: 1, minWidth: 0, fontWeight: '600' }}
      >
        {breakAtSlash(label)}
      </LabelText>
      {helper !== '' && (
        <HelperText nativeID={helperId} style={{ flexShrink: 1 }}>
          {helper}
        </HelperText>
      )}
    </Row>
  )
}
