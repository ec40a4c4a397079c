import { styled } from '@zelto/components/styled'
import { designTokens } from '@zelto/tokens/designTokens'

const { carbonGray100 } = designTokens.primitives.color

/** Sets off what it holds from the rest of a screen. */
export const Box = styled.View<{ isFilled?: boolean }>(({ theme, isFilled }) => ({
  width: '100%',
  gap: 8,
  padding: theme.cardPaddingDefault,
  borderWidth: theme.cardBorderThickness,
  borderColor: theme.cardBorderColor,
  borderRadius: theme.roundedContainerBorderRadius,
  backgroundColor: isFilled ? carbonGray100 : theme.defaultBackground,
}))
