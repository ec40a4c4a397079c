import { styled } from '@zelto/components/styled'
import { Body } from '@zelto/components/text/textFamily'

/** A text of several lines. In `Body`, the theme leaves no space between the lines. */
export const Paragraph = styled(Body)({ lineHeight: '26px' })
