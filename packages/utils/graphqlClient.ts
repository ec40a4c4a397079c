import { ApolloClient, HttpLink, InMemoryCache, type InMemoryCacheConfig } from '@apollo/client'

/** A client for one endpoint. `setLink` gives it another way to the back end later. */
export const createGraphQLClient = (uri?: string, cacheOptions?: InMemoryCacheConfig) =>
  new ApolloClient({
    link: new HttpLink({ uri }),
    cache: new InMemoryCache(cacheOptions),
    // They fail outside a browser.
    devtools: { enabled: false },
  })
