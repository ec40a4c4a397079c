import { useTheme } from '../styled'
import { RadioInput, type RadioInputProps } from './RadioInput'

interface Props extends Omit<RadioInputProps, 'accessibilityLabel' | 'labelMessage' | 'style'> {
  label: string
  /** The width of the answer's column in the table. `undefined` where the answers are listed below the question. */
  columnWidth?: number
}

/**
 * An answer to a question in a `RadioChooser`. In a list it has its label beside it. In a table the title of the column shows the
 * label, and the person can press the whole cell.
 */
export const ChooserAnswer = ({ label, columnWidth, ...radio }: Props) => {
  const theme = useTheme()
  if (columnWidth === undefined)
    return <RadioInput {...radio} accessibilityLabel={label} labelMessage={label} />

  const centringPadding = (columnWidth - theme.radioInputSize) / 2
  return (
    <RadioInput
      {...radio}
      accessibilityLabel={label}
      style={{ minHeight: theme.radioChooserRowHeight, marginRight: 0, paddingLeft: centringPadding }}
    />
  )
}
