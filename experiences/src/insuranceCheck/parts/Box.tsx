import { styled } from '@zelto/components/styled'
import { designTokens } from '@zelto/tokens/designTokens'
import { panelPadding } from './panelPadding'

const { carbonGray100 } = designTokens.primitives.color

/** A frame that sets its children off from the rest of the screen. */
export const Box = styled.View<{ isGray?: boolean }>(({ theme, isGray }) => ({
  width: '100%',
  gap: 8,
  padding: panelPadding(theme),
  borderWidth: theme.cardBorderThickness,
  borderColor: theme.cardBorderColor,
  borderRadius: theme.roundedContainerBorderRadius,
  backgroundColor: isGray ? carbonGray100 : theme.defaultBackground,
}))
