import type {
  AllBookmarksData,
  BookmarkData,
  BookmarkType,
  CreateBookmarkData,
  DeleteBookmarksData,
} from '@zelto/wire/bookmarks'
import { gql, type GraphQLClient } from './graphql'
import { queryGraphQL, mutateGraphQL } from './graphqlRequests'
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

const CREATE_BOOKMARK = gql`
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

const DELETE_BOOKMARKS = gql`
  mutation DeleteBookmarks($bookmarkIds: [Int!]!) {
    deleteBookmarks(bookmarkIds: $bookmarkIds) {
      deletedBookmarkIds
    }
  }
`

/** All bookmarks of the person who is logged in. */
export const getAllBookmarks = async (client: GraphQLClient) => {
  const failureText = 'Error retrieving bookmarks'
  const data = await queryGraphQL<AllBookmarksData>(client, { query: ALL_BOOKMARKS, failureText })
  if (!data?.bookmarks) throw new Error(failureText)
  return data.bookmarks.bookmarks
}

/** The bookmark of an article, a recipe or other content; undefined if the person hasn't bookmarked it. */
export const getBookmarkByContentTypeAndContentId = async (
  client: GraphQLClient,
  contentType: BookmarkType,
  contentId: string,
) => {
  const data = await queryGraphQL<BookmarkData>(client, {
    query: ONE_BOOKMARK,
    variables: { contentType, contentId },
    failureText: 'Error retrieving bookmark',
  })
  return data?.bookmark ?? undefined
}

/** Returns the new bookmark, with the id that the server has given it; undefined if the server hasn't created one. */
export const createBookmark = async (
  client: GraphQLClient,
  contentType: BookmarkType,
  contentId: string,
  title: string,
  description: string,
) => {
  const data = await mutateGraphQL<CreateBookmarkData>(client, {
    mutation: CREATE_BOOKMARK,
    variables: { contentType, contentId, title, description },
    failureText: 'Error adding bookmark',
  })
  return data?.createBookmark?.bookmark ?? undefined
}

/** Returns the ids of the bookmarks that the server has deleted. */
export const deleteBookmarks = async (client: GraphQLClient, bookmarkIds: number[]) => {
  const data = await mutateGraphQL<DeleteBookmarksData>(client, {
    mutation: DELETE_BOOKMARKS,
    variables: { bookmarkIds },
    failureText: 'Error removing bookmark',
  })
  return data?.deleteBookmarks?.deletedBookmarkIds ?? []
}
