/*
 * Runs both link finders over the same text and compares all the pieces, so the expectations also
 * show which parts stay untouched.
 */
import { findAddresses, findLinks } from './findLinks'

const TEXT = 'Try [this *soup*](https://a.com/x_y) or www.b.com.\nNot //c.com, **d** or [e](javascript:f)'

/**
 * The library's rule for "//" is removed, and markdown-it refuses `javascript:` as a target, so
 * this remainder is one piece without a link in both results.
 */
const rest = { text: '.\nNot //c.com, **d** or [e](javascript:f)' }

test('Markdown links and addresses become links, and nothing else changes', () => {
  expect(findLinks(TEXT)).toEqual([
    { text: 'Try ' },
    { text: 'this *soup*', url: 'https://a.com/x_y' },
    { text: ' or ' },
    { text: 'www.b.com', url: 'http://www.b.com' },
    rest,
  ])
})

test('in a plain text only addresses become links', () => {
  expect(findAddresses(TEXT)).toEqual([
    { text: 'Try [this *soup*](' },
    { text: 'https://a.com/x_y', url: 'https://a.com/x_y' },
    { text: ') or ' },
    { text: 'www.b.com', url: 'http://www.b.com' },
    rest,
  ])
  expect(findAddresses('')).toEqual([])
})

test('a missing blank between two sentences makes no link', () => {
  const text = 'I had eggs.Is that ok? See example.com/a, https://example.is or me@example.is'
  const urls = findAddresses(text).flatMap(({ url }) => url ?? [])
  expect(urls).toEqual(['http://example.com/a', 'https://example.is', 'mailto:me@example.is'])
})
