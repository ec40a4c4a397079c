import type {
  AllBookmarksData,
  Bookmark,
  BookmarkData,
  CreateBookmarkData,
  DeleteBookmarksData,
} from '@zelto/wire/bookmarks'
import { personData } from '../personData'
import type { Subject } from '../server/Subject'
import { makeBookmarks } from './sampleBookmarks'

type Asked = Pick<Bookmark, 'contentType' | 'contentId'>
type NewBookmark = Asked & Pick<Bookmark, 'title' | 'description'>

/** The newest first. */
const bookmarksOf = personData(makeBookmarks)

export const bookmarks: Subject = {
  schema: `
    extend type Query {
      bookmarks: Bookmarks
      bookmark(contentType: String!, contentId: String!): Bookmark
    }
    extend type Mutation {
      createBookmark(
        contentType: String!
        contentId: String!
        title: String!
        description: String
      ): CreatedBookmark
      deleteBookmarks(bookmarkIds: [Int!]!): DeletedBookmarks
    }

    type Bookmarks {
      bookmarks: [Bookmark!]!
    }
    type Bookmark {
      bookmarkId: Int!
      zeltoId: String
      createdOnUtc: String
      contentType: String!
      contentId: String!
      title: String!
      description: String
    }
    type CreatedBookmark {
      bookmark: Bookmark
    }
    type DeletedBookmarks {
      deletedBookmarkIds: [Int!]!
    }
  `,
  start: () => person => {
    const own = bookmarksOf(person)
    const find = ({ contentType, contentId }: Asked) =>
      own.find(each => each.contentType === contentType && each.contentId === contentId)
    return {
      bookmarks: (): AllBookmarksData['bookmarks'] => ({ bookmarks: own }),
      bookmark: (asked: Asked): BookmarkData['bookmark'] => find(asked) ?? null,
      createBookmark: ({
        contentType,
        contentId,
        title,
        description = null,
      }: NewBookmark): CreateBookmarkData['createBookmark'] => {
        const known = find({ contentType, contentId })
        if (known) return { bookmark: known }
        const bookmark: Bookmark = {
          bookmarkId: Math.max(0, ...own.map(each => each.bookmarkId)) + 1,
          zeltoId: person.zeltoId,
          createdOnUtc: new Date().toISOString(),
          contentType,
          contentId,
          title,
          description,
        }
        own.unshift(bookmark)
        return { bookmark }
      },
      deleteBookmarks: ({
        bookmarkIds,
      }: {
        bookmarkIds: number[]
      }): DeleteBookmarksData['deleteBookmarks'] => {
        const deleted = own.filter(({ bookmarkId }) => bookmarkIds.includes(bookmarkId))
        for (const bookmark of deleted) own.splice(own.indexOf(bookmark), 1)
        return { deletedBookmarkIds: deleted.map(({ bookmarkId }) => bookmarkId) }
      },
    }
  },
}
