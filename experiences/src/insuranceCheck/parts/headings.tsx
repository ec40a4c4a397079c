import { useTheme } from '@zelto/components/styled'
import { Heading2, Heading3, Heading4 } from '@zelto/components/text/textFamily'
import { type ComponentProps } from 'react'
import { type TextStyle } from 'react-native'
import { isPhoneBrowser } from '../../insurance/isPhoneBrowser'
import { useVersion } from '../versions'

// Websites use these headings for pages of their own, too.

type HeadingProps = ComponentProps<typeof Heading2>

const smallTitle: TextStyle = { fontSize: 24, lineHeight: 34 }
const small: TextStyle = { fontSize: 16, lineHeight: 24 }
const centred: TextStyle = { textAlign: 'center' }

/** The title of each screen. */
export const InsuranceHeading2 = ({ style, ...heading }: HeadingProps) => {
  const { isPanel } = useVersion()
  const { textCommunityColorSecondary: color } = useTheme()
  const isColored = isPhoneBrowser || !isPanel
  return <Heading2 {...heading} style={[isPhoneBrowser && smallTitle, isColored && { color }, style]} />
}

export const InsuranceHeading3 = ({ style, ...heading }: HeadingProps) => {
  const { isPanel } = useVersion()
  const wide = !isPanel && centred
  return <Heading3 {...heading} style={[isPhoneBrowser ? small : wide, style]} />
}

export const InsuranceHeading4 = ({ style, ...heading }: HeadingProps) => (
  <Heading4 {...heading} style={[isPhoneBrowser ? small : centred, style]} />
)
