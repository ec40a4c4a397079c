/*
 * Re-exports styled-components for React Native, with its theme typed as the design tokens.
 */
import { type ThemeTokens } from '@zelto/tokens/designTokens'

declare module 'styled-components/native' {
  // oxlint-disable-next-line typescript/no-empty-object-type
  interface DefaultTheme extends ThemeTokens {}
}

export { css, styled, ThemeContext, ThemeProvider, useTheme } from 'styled-components/native'
