import { useTheme } from '@zelto/components/styled'
import { Heading2, Heading3, Heading4 } from '@zelto/components/text/textFamily'
import { type ComponentProps } from 'react'
import { type TextStyle } from 'react-native'
import { isPhoneBrowser } from '../../insurance/isPhoneBrowser'
import { useIsOldVersion } from '../useIsOldVersion'

// The headings of the insurance check. Websites use them for pages of their own, too.

type HeadingProps = ComponentProps<typeof Heading2>

const smallTitle: TextStyle = { fontSize: 24, lineHeight: 34 }
const small: TextStyle = { fontSize: 16, lineHeight: 24 }
const centred: TextStyle = { textAlign: 'center' }

/** The title of each screen. On computers, only the old version has it in colour. */
export const InsuranceHeading2 = ({ style, ...heading }: HeadingProps) => {
  const isColored = useIsOldVersion() || isPhoneBrowser
  const { textCommunityColorSecondary: color } = useTheme()
  return <Heading2 {...heading} style={[isPhoneBrowser && smallTitle, isColored && { color }, style]} />
}

/** On computers, only the old version has it in the middle. */
export const InsuranceHeading3 = ({ style, ...heading }: HeadingProps) => {
  const isCentred = useIsOldVersion() && !isPhoneBrowser
  return <Heading3 {...heading} style={[isPhoneBrowser && small, isCentred && centred, style]} />
}

/** The same in both versions. */
export const InsuranceHeading4 = ({ style, ...heading }: HeadingProps) => (
  <Heading4 {...heading} style={[isPhoneBrowser ? small : centred, style]} />
)
