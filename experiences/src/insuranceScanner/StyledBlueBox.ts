import { styled } from '@zelto/components/styled'

/** A light blue box that is as wide as its parent. */
export const StyledBlueBox = styled.View<{ direction: 'row' | 'column' }>(({ theme, direction }) => ({
  flexDirection: direction,
  gap: 16,
  width: '100%',
  padding: 16,
  borderRadius: theme.calloutBaseBorderRadius,
  backgroundColor: '#dff2ff',
}))
