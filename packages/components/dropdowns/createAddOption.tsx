/*
 * Builds the row that turns a typed text into an option. The outer call fixes the theme, the
 * options and the language, and holds one set of labels; the inner function makes a new option
 * from them for each search text. `listOptions` calls that function and then asks `shouldDisplay`
 * whether the row stays.
 */
import { PlusIconSmall } from '@zelto/icons/svgIconsIndex'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { type IntlShape } from 'react-intl'
import { Row, Spacer } from '../layout/layout'
import { TessorBody } from '../text/tessorText'
import { type DropdownOption, type SpecialOption } from './options'

/**
 * Returns a function that makes the option "Add …" for a search text. It is hidden if another option already has this
 * label.
 */
export const createAddOption = (theme: ThemeTokens, options: readonly DropdownOption[], intl: IntlShape) => {
  const format = formatMessageCreator(intl)
  // Only formatted once somebody searches: there may be thousands of options.
  let labels: Set<string> | undefined
  const isExistingLabel = (text: string) => {
    // Filled at the first comparison and then kept for all later search texts, so other `options`
    // need a new outer call. Whole labels are compared without regard to case: with an option
    // "Texas", "texas" is taken but "Tex" is not.
    labels ??= new Set(options.map(({ label }) => format(label).toLowerCase()))
    return labels.has(text.toLowerCase())
  }
  return (searchText: string): SpecialOption => {
    const values = { x: searchText }
    return {
      value: searchText,
      label: { message: messages.x, values },
      // A blank text ends the check at the first condition, so opening a list without searching
      // formats no labels.
      shouldDisplay: () => !!searchText.trim() && !isExistingLabel(searchText.trim()),
      appearance: ({ pressed }) => {
        const color = pressed ? theme.dropdownCreatableSelectedColor : theme.dropdownCreatableColor
        return (
          <Row
            style={{
              padding: theme.dropdownOptionPadding,
              borderTopWidth: 1,
              borderTopColor: theme.dropdownCreatableDividerColor,
              backgroundColor: pressed ? theme.buttonSecondaryBackgroundColor : 'transparent',
            }}
          >
            <PlusIconSmall color={color} />
            <Spacer width={8} />
            <TessorBody weight="semibold" color={color} style={{ flexShrink: 1 }}>
              {format({ message: messages.addX, values })}
            </TessorBody>
          </Row>
        )
      },
    }
  }
}
