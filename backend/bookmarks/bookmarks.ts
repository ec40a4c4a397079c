import type {
  AllBookmarksData,
  Bookmark,
  BookmarkData,
  CreateBookmarkData,
  DeleteBookmarksData,
} from '@zelto/wire/bookmarks'
import { perPerson } from '../perPerson'
import type { Feature } from '../server/Feature'
import { makeBookmarks } from './sampleBookmarks'

type BookmarkedContent = Pick<Bookmark, 'contentType' | 'contentId'>
type NewBookmark = BookmarkedContent & Pick<Bookmark, 'title' | 'description'>

/** A person's bookmarks, the newest first. */
const bookmarksOf = perPerson(makeBookmarks)

/** What a person has bookmarked. Another bookmark for the same content changes nothing. */
export const bookmarks: Feature = {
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
  createResolvers: ({ person }) => {
    const own = bookmarksOf(person)
    const find = ({ contentType, contentId }: BookmarkedContent) =>
      own.find(each => each.contentType === contentType && each.contentId === contentId)
    return {
      bookmarks: (): AllBookmarksData['bookmarks'] => ({ bookmarks: own }),
      bookmark: (content: BookmarkedContent): BookmarkData['bookmark'] => find(content) ?? null,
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
