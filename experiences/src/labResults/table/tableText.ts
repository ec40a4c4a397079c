import { styled } from '@zelto/components/styled'
import { fontFamily, quoted } from '@zelto/components/text/typography'

export const TableText = styled.Text(({ theme }) => ({
  color: theme.textTableCellColor,
  fontFamily: quoted(fontFamily(theme, 'textBody')),
  fontSize: 14,
  fontWeight: 400,
}))

/** A unit or a range, below what it belongs to. */
export const SmallTableText = styled(TableText)(({ theme }) => ({
  color: theme.textColorSubtitle,
  fontSize: 12,
}))
