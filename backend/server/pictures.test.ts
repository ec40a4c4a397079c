import { startWebsite } from '../testing'

test('the pictures that sample data names exist', async () => {
  const { website, call, logIn, ask } = startWebsite()
  const { token } = await logIn('spanish@example.com')
  const query = '{ journeysContent(journeyContentIds: ["getSetUp"]) { series { imageUrl } } }'
  const answers = [
    await ask(token, query),
    ...(await Promise.all(
      ['/api/v2/care_plan', '/api/v2/tasks', '/api/v1/chat'].map(url => call('GET', url, undefined, token)),
    )),
  ]
  for (const answer of answers) {
    const addresses = [...JSON.stringify(answer).matchAll(/(?:photo|poster|image)_?url":"([^"]+)/gi)]
    expect(addresses).not.toEqual([])
    for (const [, address] of addresses)
      expect([address, (await website.inject(address!)).statusCode]).toEqual([address, 200])
  }
})
