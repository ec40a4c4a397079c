import { ApolloClient, HttpLink, InMemoryCache, type InMemoryCacheConfig } from '@apollo/client'

/** A client for one endpoint. Its `setLink` can change the endpoint and the headers later. */
export const createGraphQLClient = (uri?: string, cacheOptions?: InMemoryCacheConfig) =>
  new ApolloClient({
    link: new HttpLink({ uri }),
    cache: new InMemoryCache(cacheOptions),
    // The devtools fail outside a browser.
    devtools: { enabled: false },
  })
