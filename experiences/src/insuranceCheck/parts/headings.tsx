import { useTheme } from '@zelto/components/styled'
import { Heading2, Heading3, Heading4 } from '@zelto/components/text/textFamily'
import { type ComponentProps } from 'react'
import { type TextStyle } from 'react-native'
import { isPhoneBrowser } from '../../insurance/isPhoneBrowser'
import { useIsOldVersion } from '../useIsOldVersion'

// The headings of the insurance check. Websites also use them for their own pages. On phones, both versions of the check
// have the same smaller headings.

type HeadingProps = ComponentProps<typeof Heading2>

const smallTitle: TextStyle = { fontSize: 24, lineHeight: 34 }
const small: TextStyle = { fontSize: 16, lineHeight: 24 }
const centered: TextStyle = { textAlign: 'center' }

/** The title of a screen. Only the new version shows it without a colour, and only on computers. */
export const InsuranceHeading2 = ({ style, ...heading }: HeadingProps) => {
  const isColored = useIsOldVersion() || isPhoneBrowser
  const { textCommunityColorSecondary: color } = useTheme()
  return <Heading2 {...heading} style={[isPhoneBrowser && smallTitle, isColored && { color }, style]} />
}

/** The title of a part of a screen. On computers, the old version centres it. */
export const InsuranceHeading3 = ({ style, ...heading }: HeadingProps) => {
  const computerStyle = useIsOldVersion() && centered
  return <Heading3 {...heading} style={[isPhoneBrowser ? small : computerStyle, style]} />
}

/** The smallest heading. On computers, both versions centre it. */
export const InsuranceHeading4 = ({ style, ...heading }: HeadingProps) => (
  <Heading4 {...heading} style={[isPhoneBrowser ? small : centered, style]} />
)
