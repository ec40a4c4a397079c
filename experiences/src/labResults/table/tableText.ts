import { styled } from '@zelto/components/styled'
import { fontFamily, quoted } from '@zelto/components/text/typography'

/** The text of a cell. */
export const TableText = styled.Text(({ theme }) => ({
  color: theme.textTableCellColor,
  fontFamily: quoted(fontFamily(theme, 'textBody')),
  fontSize: 14,
  fontWeight: 400,
  // Breaks words that are wider than the cell. They would otherwise cover the next cell.
  maxWidth: '100%',
}))

/** The unit below a value, or the reference range below a name. */
export const SmallTableText = styled(TableText)(({ theme }) => ({
  color: theme.textColorSubtitle,
  fontSize: 12,
}))

/** A text that opens something when it is pressed. */
export const TableLink = styled(TableText)(({ theme }) => ({
  color: theme.textTableCellLinkColor,
  fontWeight: 500,
}))
