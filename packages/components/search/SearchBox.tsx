import { fieldAccessibility } from '@zelto/ui-kit/behaviour/text/fieldAccessibility'
import { useId } from 'react'
import { type LabeledFieldProps } from '../forms/LabeledFieldProps'
import { LabeledFormElement } from '../forms/LabeledFormElement'
import { useMessageText } from '../text/useMessageText'
import { SearchField, type SearchFieldProps } from './SearchField'

export { Option as SearchResult } from '../comboBox/Option'

interface Props
  extends SearchFieldProps, Pick<LabeledFieldProps, 'labelMessage' | 'helperText' | 'spacerSize'> {}

/**
 * A text field with a search button, and a list of results below it. The caller does the search: it gets the text by
 * `onSubmitText`, and passes a `SearchResult` for each result as children.
 */
export const SearchBox = ({ labelMessage, helperText, spacerSize, style, ...field }: Props) => {
  const label = useMessageText(labelMessage)
  const labelId = useId()
  if (!label) return <SearchField {...field} style={style} />
  return (
    <LabeledFormElement {...{ labelId, labelMessage, helperText, spacerSize, style }}>
      <SearchField
        {...fieldAccessibility({ name: label, labelId, isWrong: field.hasError })}
        {...field}
        style={{ flex: 1 }}
      />
    </LabeledFormElement>
  )
}
