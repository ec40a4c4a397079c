import { SafeAreaProvider, SafeAreaView, type SafeAreaViewProps } from '@zelto/platform/safeArea'
import { type ReactNode } from 'react'
import { ZeltoContextProvider } from '../context/ZeltoContextProvider'
import { StoreProvider } from '../store/StoreProvider'

// What registered components stand in: each brings the store and the contexts that it needs.

interface Children {
  children: ReactNode
}

export const StoreWrapper = StoreProvider

export const SafeAreaWrapper = ({ style, ...rest }: SafeAreaViewProps & Children) => (
  <SafeAreaProvider>
    <SafeAreaView {...rest} style={[{ flex: 1 }, style]} />
  </SafeAreaProvider>
)

/** For overlays and bars: they choose their own place. */
export const StoreAndContext = ({ children }: Children) => (
  <StoreWrapper>
    <ZeltoContextProvider>{children}</ZeltoContextProvider>
  </StoreWrapper>
)

export const LoggedOutScreen = ({
  safeAreaProps,
  children,
}: Children & { safeAreaProps?: Omit<SafeAreaViewProps, 'children'> }) => (
  <StoreAndContext>
    <SafeAreaWrapper {...safeAreaProps}>{children}</SafeAreaWrapper>
  </StoreAndContext>
)

/** Login keeps its distance from the edges by margins, so that its ground doesn't reach under the bars. */
export const LoginWrapper = ({ children }: Children) => (
  <LoggedOutScreen safeAreaProps={{ mode: 'margin' }}>{children}</LoggedOutScreen>
)
