import { ApolloClient, HttpLink, InMemoryCache, type InMemoryCacheConfig } from '@apollo/client'

/** A client for one endpoint. Its `setLink` can change the endpoint and the headers later. */
export const createGraphQLClient = (
  uri?: string,
  cacheOptions?: InMemoryCacheConfig,
  ownFetch?: typeof fetch,
) =>
  new ApolloClient({
    link: new HttpLink({ uri, fetch: ownFetch }),
    cache: new InMemoryCache(cacheOptions),
    // The devtools fail outside a browser.
    devtools: { enabled: false },
  })
