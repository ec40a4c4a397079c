import { styled } from '@zelto/components/styled'

/** The main button of a screen, and at the other end what else can be done. */
export const ButtonRow = styled.View({
  width: '100%',
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 16,
})
