import { styled } from '@zelto/components/styled'

/** Holds a form of the health history. */
export const RoviviHistoryContainer = styled.View({
  flexGrow: 1,
  alignSelf: 'center',
  width: '100%',
  maxWidth: 575,
  marginTop: 40,
  paddingHorizontal: 20,
  paddingBottom: 20,
})

/** Holds the spinner until the form is loaded. */
export const SpinnerContainer = styled.View({
  height: '100%',
  alignItems: 'center',
  justifyContent: 'center',
})
