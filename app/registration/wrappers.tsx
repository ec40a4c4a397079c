import { SafeAreaProvider, SafeAreaView, type SafeAreaViewProps } from '@zelto/platform/safeArea'
import { GraphQLProvider } from '@zelto/utils/graphql'
import { type ReactNode } from 'react'
import { graphqlClient } from '../api/graphqlClient'
import { ScreenWidthProvider } from '../components/ScreenWidth'
import { ZeltoContextProvider } from '../context/ZeltoContextProvider'
import { StoreProvider } from '../store/StoreProvider'

// What a registered component stands in. Each is drawn as a tree of its own, with all that it needs around it.

interface Children {
  children: ReactNode
}

export const StoreWrapper = StoreProvider

export const SafeAreaWrapper = ({ style, ...rest }: SafeAreaViewProps & Children) => (
  <SafeAreaProvider>
    <SafeAreaView {...rest} style={[{ flex: 1 }, style]} />
  </SafeAreaProvider>
)

/** For overlays, bars and loading screens: they choose their own place. */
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

export const FullWidthLoggedInScreen = ({ children }: Children) => (
  <StoreAndContext>
    <SafeAreaWrapper>
      <ScreenWidthProvider>
        <GraphQLProvider client={graphqlClient}>{children}</GraphQLProvider>
      </ScreenWidthProvider>
    </SafeAreaWrapper>
  </StoreAndContext>
)
