import { PlusIconSmall } from '@zelto/icons/svgIconsIndex'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { formatMessageCreator } from '@zelto/utils/zeltoMessage'
import { type IntlShape } from 'react-intl'
import { Row, Spacer } from '../layout/layout'
import { TessorBody } from '../text/tessorText'
import { type DropdownOption, type SpecialOption } from './options'

/** Makes the option that adds the typed text, where no other option has that label. */
export const createAddOption = (theme: ThemeTokens, options: readonly DropdownOption[], intl: IntlShape) => {
  const format = formatMessageCreator(intl)
  let labels: Set<string> | undefined
  const isLabel = (text: string) => {
    labels ??= new Set(options.map(({ label }) => format(label).toLowerCase()))
    return labels.has(text.toLowerCase())
  }
  return (searchText: string): SpecialOption => {
    const values = { x: searchText }
    return {
      value: searchText,
      label: { message: messages.x, values },
      shouldDisplay: () => !!searchText.trim() && !isLabel(searchText.trim()),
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
