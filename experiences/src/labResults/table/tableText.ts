import { styled } from '@zelto/components/styled'
import { fontFamily, quoted } from '@zelto/components/text/typography'

export const TableText = styled.Text(({ theme }) => ({
  color: theme.textTableCellColor,
  fontFamily: quoted(fontFamily(theme, 'textBody')),
  fontSize: 14,
  fontWeight: 400,
  // Else a word that is too long would reach over the next cell, and not be broken.
  maxWidth: '100%',
}))

/** A unit or a range, below what it belongs to. */
export const SmallTableText = styled(TableText)(({ theme }) => ({
  color: theme.textColorSubtitle,
  fontSize: 12,
}))

/** One that can be pressed. */
export const TableLink = styled(TableText)(({ theme }) => ({
  color: theme.textTableCellLinkColor,
  fontWeight: 500,
}))
