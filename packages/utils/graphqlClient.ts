import { ApolloClient, HttpLink, InMemoryCache, type InMemoryCacheConfig } from '@apollo/client'

/**
 * A client for the endpoint at `uri`. Its method `setLink` changes the endpoint and the headers later, such as after a login.
 * Without a `fetchFunction`, it uses the global `fetch`.
 */
export const createGraphQLClient = (
  uri?: string,
  cacheOptions?: InMemoryCacheConfig,
  fetchFunction?: typeof fetch,
) =>
  new ApolloClient({
    link: new HttpLink({ uri, fetch: fetchFunction }),
    cache: new InMemoryCache(cacheOptions),
    // The connection to Apollo's developer tools fails outside a browser.
    devtools: { enabled: false },
  })
