import { styled } from '@zelto/components/styled'
import { textStyle } from '@zelto/components/text/typography'
import { HeadingText } from '@zelto/platform/headings/HeadingText'

/** The heading of a whole form. It is smaller on narrow screens. */
export const MainHeader = styled(HeadingText)<{ $isScreenSmall?: boolean }>(({ theme, $isScreenSmall }) => ({
  ...textStyle(theme, 'Heading1'),
  fontSize: $isScreenSmall
    ? theme.dynamicFormsMobilePageHeaderFontSize
    : theme.dynamicFormsPageHeaderFontSize,
  lineHeight: `${theme.dynamicFormsPageHeaderLineHeight}px`,
  textAlign: 'center',
}))
