import { styled } from '@zelto/components/styled'
import { BodySpaced, ErrorText } from '@zelto/components/text/textFamily'

// The styled texts and containers of the editors.

export const CenteredColumn = styled.View({ alignItems: 'center' })

export const LightTip = styled(BodySpaced)(({ theme }) => ({
  marginTop: theme.standardSpacingMedium,
  color: theme.textHelperTextColor,
  textAlign: 'center',
}))

export const StyledError = styled(ErrorText)(({ theme }) => ({
  marginTop: theme.standardSpacingMedium,
  marginLeft: theme.standardSpacingSmall,
  fontSize: theme.textBodyFontSize,
  lineHeight: `${theme.textBodyLineHeight}px`,
}))

/** Keeps the open list of suggestions in front of the button below it. */
export const AutoCompleteContainer = styled.View({ zIndex: 1 })
