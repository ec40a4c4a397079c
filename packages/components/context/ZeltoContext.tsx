import { setPageLanguage } from '@zelto/platform/pageLanguage'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { initTranslationHelpers, intlFor, textLanguage } from '@zelto/utils/messages'
import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useMemo,
} from 'react'
import { RawIntlProvider } from 'react-intl'
import { ThemeProvider } from '../styled'
import { type SharedValues } from './clients'

export const ZeltoContextComponents = createContext<Partial<SharedValues>>({})

export interface ZeltoContextValue extends Partial<SharedValues> {
  theme: ThemeTokens
  /** The person's language. Without one texts are English. */
  locale?: string
}

/** Gives everything below it the theme, the texts of the person's language and the shared clients. */
export const ZeltoContext = ({
  theme,
  locale,
  children,
  algoliaClient,
  analyticsClient,
  client,
  enrollmentClient,
  gqlClient,
  launchDarkly,
  zeltoId,
  timezone,
}: PropsWithChildren<ZeltoContextValue>) => {
  const intl = intlFor(locale)
  initTranslationHelpers(intl)
  useEffect(() => setPageLanguage(textLanguage(intl)), [intl])
  // Memoized, so that components that read it render again only when a value has changed.
  const shared = useMemo(
    () => ({
      algoliaClient,
      analyticsClient,
      client,
      enrollmentClient,
      gqlClient,
      launchDarkly,
      zeltoId,
      timezone,
    }),
    [algoliaClient, analyticsClient, client, enrollmentClient, gqlClient, launchDarkly, zeltoId, timezone],
  )
  return (
    <ThemeProvider theme={theme}>
      <RawIntlProvider value={intl}>
        <ZeltoContextComponents.Provider value={shared}>{children}</ZeltoContextComponents.Provider>
      </RawIntlProvider>
    </ThemeProvider>
  )
}

type Given = Omit<Partial<SharedValues>, 'enrollmentClient'>

/** Passes the shared values to a component as properties. Its own properties win, even if they are undefined. */
export const withZelto = <Own extends object>(Component: ComponentType<Own>) => {
  const WithZelto = (props: Omit<Own, keyof Given> & Given) => {
    const { enrollmentClient: _, ...shared } = useContext(ZeltoContextComponents)
    return <Component {...({ ...shared, ...props } as unknown as Own)} />
  }
  return WithZelto
}
