import { useTheme } from '@zelto/components/styled'
import { Heading2, Heading3, Heading4 } from '@zelto/components/text/textFamily'
import { type ComponentProps } from 'react'
import { type TextStyle } from 'react-native'
import { isPhoneBrowser } from '../../insurance/isPhoneBrowser'
import { useIsV1 } from '../useIsV1'

// The headings of the insurance check. Websites also use them for their own pages. On phones, both versions of the check
// (`useIsV1.ts`) have the same smaller headings.

type HeadingProps = ComponentProps<typeof Heading2>

const smallTitle: TextStyle = { fontSize: 24, lineHeight: 34 }
const small: TextStyle = { fontSize: 16, lineHeight: 24 }
const centered: TextStyle = { textAlign: 'center' }

/** The title of a screen. On computers, V1 shows it in a colour, and V2 in the colour of the text. */
export const InsuranceHeading2 = ({ style, ...heading }: HeadingProps) => {
  const isColored = useIsV1() || isPhoneBrowser
  const { textCommunityColorSecondary: color } = useTheme()
  return <Heading2 {...heading} style={[isPhoneBrowser && smallTitle, isColored && { color }, style]} />
}

/** The title of a part of a screen. On computers, V1 centres it. */
export const InsuranceHeading3 = ({ style, ...heading }: HeadingProps) => {
  const computerStyle = useIsV1() && centered
  return <Heading3 {...heading} style={[isPhoneBrowser ? small : computerStyle, style]} />
}

/** The smallest heading. On computers, both versions centre it. */
export const InsuranceHeading4 = ({ style, ...heading }: HeadingProps) => (
  <Heading4 {...heading} style={[isPhoneBrowser ? small : centered, style]} />
)
