import { styled, useTheme } from '@zelto/components/styled'
import { Heading2, Heading3, Heading4 } from '@zelto/components/text/textFamily'
import { type ComponentProps } from 'react'
import { type TextStyle } from 'react-native'
import { isPhoneBrowser } from '../../insurance/isPhoneBrowser'
import { useVersion } from '../versions'

type HeadingProps = ComponentProps<typeof Heading2>

const small: TextStyle = { fontSize: 16, lineHeight: 24 }
const centred: TextStyle = { textAlign: 'center' }

/** The title of each screen. */
export const InsuranceHeading2 = ({ style, ...heading }: HeadingProps) => {
  const { isCard } = useVersion()
  const { textCommunityColorSecondary: color } = useTheme()
  const look = isPhoneBrowser ? { fontSize: 24, lineHeight: 34, color } : !isCard && { color }
  return <Heading2 {...heading} style={[look, style]} />
}

export const InsuranceHeading3 = ({ style, ...heading }: HeadingProps) => {
  const { isCard } = useVersion()
  return <Heading3 {...heading} style={[isPhoneBrowser ? small : !isCard && centred, style]} />
}

export const InsuranceHeading4 = ({ style, ...heading }: HeadingProps) => (
  <Heading4 {...heading} style={[isPhoneBrowser ? small : centred, style]} />
)

/** A screen of the check, whose parts begin at the left. */
export const InsuranceHeadingContainer = styled.View({ alignItems: 'flex-start', gap: 16 })

/** Stands around the whole check. Websites use it for pages of their own that look the same. */
export const StyledView = styled.View({ width: '100%' })
