import {
  createBookmark,
  deleteBookmarks,
  getAllBookmarks,
  getBookmarkByContentTypeAndContentId,
} from '@zelto/utils/bookmarks'
import { login } from '../../app/actions/session/login'
import { graphqlClientOf } from '../../app/api/graphqlLink'
import { connectApp } from '../connectApp'
import { SAMPLE_PASSWORD } from '../samplePeople'

test('people have bookmarks of their own, each content once', async () => {
  const { store } = connectApp()
  const clientOf = async (email: string) => {
    await store.dispatch(login(email, SAMPLE_PASSWORD))
    const { auth, config } = store.getState()
    return graphqlClientOf(auth.token, config.websiteURL)
  }
  const client = await clientOf('diabetes@example.com')
  const find = () => getBookmarkByContentTypeAndContentId(client, 'food', 'food_avocado')
  const create = () => createBookmark(client, 'food', 'food_avocado', 'Avocado', '100 g')
  expect(await find()).toBeUndefined()
  const created = await create()
  expect(await create()).toEqual(created)
  expect(await find()).toEqual(created)
  expect(await getAllBookmarks(client)).toHaveLength(1)
  expect(await deleteBookmarks(client, [created!.bookmarkId, 99])).toEqual([created!.bookmarkId])
  expect(await find()).toBeUndefined()
  expect(await getAllBookmarks(await clientOf('reversal@example.com'))).toHaveLength(12)
})
