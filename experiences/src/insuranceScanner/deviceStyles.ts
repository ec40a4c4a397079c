import { styled } from '@zelto/components/styled'
import { Heading2, Heading3, Heading4 } from '@zelto/components/text/textFamily'
import { isPhoneBrowser } from '../insurance/isPhoneBrowser'
import { StyledBlueBox } from './StyledBlueBox'

// The headings and boxes of the scanner. On phones, headings are smaller, and everything is at the left. On computers, it is
// centred.

const headingStyle = (fontSize: number, lineHeight: number) =>
  isPhoneBrowser ? { fontSize, lineHeight: `${lineHeight}px` } : { textAlign: 'center' as const }

const alignItems = isPhoneBrowser ? 'flex-start' : 'center'
/**
 * For the texts in these containers. `alignItems` alone doesn't centre a text of several lines, since it fills the container.
 */
export const textStyle = { textAlign: isPhoneBrowser ? 'left' : 'center' } as const

export const InsuranceHeading2 = styled(Heading2)(headingStyle(24, 34))
export const InsuranceHeading3 = styled(Heading3)(headingStyle(16, 24))
export const InsuranceHeading4 = styled(Heading4)(headingStyle(16, 24))
export const InsuranceHeadingContainer = styled.View({ alignItems, gap: 16 })
export const InsuranceStyledBlueBox = styled(StyledBlueBox)({ alignItems })
