/*
 * Draws one option as a `MenuRow`: it gives the row a colour for each press state, a minimum
 * height and a line below, and puts the label inside. A press calls `onSelect` with the whole
 * item, so the caller needs no lookup by `id`.
 */
import { designTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { styled, useTheme } from '../styled'
import { MenuRow } from './MenuRow'

export interface MenuOptionItem {
  id: string | number
  /** Shown without a translation. */
  label: string
}

interface Props {
  value: MenuOptionItem
  onSelect: (value: MenuOptionItem) => void
  /** The padding of the text, as in CSS. */
  padding?: string
  /** Leaves out the line below the row. */
  isLast?: boolean
}

/**
 * Takes the padding as one CSS string for all four sides, in the order top, right, bottom, left:
 * the default `0 0 0 20px` indents the text by 20 on the left.
 */
const Label = styled.Text<{ $padding: string }>(({ $padding }) => ({ padding: $padding }))

/** A row of a `DropdownMenu`. */
export const MenuOption = ({ value, onSelect, padding = '0 0 0 20px', isLast = false }: Props) => {
  const theme = useTheme()
  return (
    <MenuRow
      onPress={() => onSelect(value)}
      colors={{
        normal: theme.menubuttonBodyBackgroundColor,
        hovered: theme.menubuttonHighlightColor,
        pressed: designTokens.primitives.color.oxygenBlue100,
      }}
      rowStyle={{
        minHeight: 42,
        paddingVertical: 8,
        borderBottomWidth: isLast ? 0 : theme.menubuttonMainBorderWidth,
        borderBottomColor: theme.menubuttonMainBorderColor,
      }}
    >
      <Label
        $padding={padding}
        style={{
          ...getFontFamilyAndWeight('Standard', '400'),
          fontSize: theme.menubuttonTextSize,
          color: theme.menubuttonTextColor,
        }}
      >
        {value.label}
      </Label>
    </MenuRow>
  )
}
