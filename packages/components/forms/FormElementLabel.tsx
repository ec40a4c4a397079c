import { Row } from '../layout/layout'
import { HelperText, Label, LabelLarge } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'
import { type LabeledFieldProps } from './LabeledFieldProps'

export interface FormElementLabelProps extends Pick<
  LabeledFieldProps,
  'labelMessage' | 'helperText' | 'spacerSize' | 'isLarge'
> {
  /** The field refers to its label by this id. */
  labelId?: string
}

/** The label of a field and the helper text beside it. */
export const FormElementLabel = ({
  labelMessage,
  helperText,
  spacerSize = 12,
  isLarge = false,
  labelId,
}: FormElementLabelProps) => {
  const LabelText = isLarge ? LabelLarge : Label
  const label = useMessageText(labelMessage)
  const helper = useMessageText(helperText)
  return (
    <Row alignItems="baseline" style={{ flexWrap: 'wrap', columnGap: spacerSize }}>
      <LabelText nativeID={labelId} style={{ flexShrink: 1, fontWeight: '600' }}>
        {label}
      </LabelText>
      {helper !== '' && <HelperText style={{ flexShrink: 1 }}>{helper}</HelperText>}
    </Row>
  )
}
