import { styled } from '@zelto/components/styled'

/** The row for the buttons of a screen: the main one at the left, "Skip" at the right. */
export const ButtonRow = styled.View({
  width: '100%',
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 16,
})
