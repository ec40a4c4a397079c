import { styled } from '@zelto/components/styled'
import { Body } from '@zelto/components/text/textFamily'

/** Body text of several lines, which the theme sets without any space between them. */
export const Paragraph = styled(Body)({ lineHeight: '26px' })
