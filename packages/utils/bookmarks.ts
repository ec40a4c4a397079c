import type {
  AllBookmarksData,
  BookmarkData,
  BookmarkType,
  CreateBookmarkData,
  DeleteBookmarksData,
} from '@zelto/wire/bookmarks'
import { askGraphQL, tellGraphQL } from './askGraphQL'
import { gql, type GraphQLClient } from './graphql'
import { BOOKMARK_FIELDS } from './queryFields'

const ALL_BOOKMARKS = gql`
  query GetAllBookmarks {
    bookmarks {
      bookmarks { zeltoId ${BOOKMARK_FIELDS} }
    }
  }
`

const ONE_BOOKMARK = gql`
  query GetBookmarkByContentTypeAndContentId($contentType: String!, $contentId: String!) {
    bookmark(contentType: $contentType, contentId: $contentId) { ${BOOKMARK_FIELDS} }
  }
`

const CREATE = gql`
  mutation CreateBookmark($contentType: String!, $contentId: String!, $title: String!, $description: String) {
    createBookmark(
      contentType: $contentType
      contentId: $contentId
      title: $title
      description: $description
    ) {
      bookmark { ${BOOKMARK_FIELDS} }
    }
  }
`

const DELETE = gql`
  mutation DeleteBookmarks($bookmarkIds: [Int!]!) {
    deleteBookmarks(bookmarkIds: $bookmarkIds) {
      deletedBookmarkIds
    }
  }
`

export const getAllBookmarks = async (client: GraphQLClient) => {
  const data = await askGraphQL<AllBookmarksData>(client, ALL_BOOKMARKS, {}, 'Error retrieving bookmarks')
  if (!data?.bookmarks) throw new Error('Error retrieving bookmarks')
  return data.bookmarks.bookmarks
}

/** Nothing if this content isn't bookmarked. */
export const getBookmarkByContentTypeAndContentId = async (
  client: GraphQLClient,
  contentType: BookmarkType,
  contentId: string,
) => {
  const variables = { contentType, contentId }
  const data = await askGraphQL<BookmarkData>(client, ONE_BOOKMARK, variables, 'Error retrieving bookmark')
  return data?.bookmark ?? undefined
}

export const createBookmark = async (
  client: GraphQLClient,
  contentType: BookmarkType,
  contentId: string,
  title: string,
  description: string,
) => {
  const variables = { contentType, contentId, title, description }
  const data = await tellGraphQL<CreateBookmarkData>(client, CREATE, variables, 'Error adding bookmark')
  return data?.createBookmark?.bookmark ?? undefined
}

/** Gives the ids of those that are gone. */
export const deleteBookmarks = async (client: GraphQLClient, bookmarkIds: number[]) => {
  const data = await tellGraphQL<DeleteBookmarksData>(
    client,
    DELETE,
    { bookmarkIds },
    'Error removing bookmark',
  )
  return data?.deleteBookmarks?.deletedBookmarkIds ?? []
}
