// The community's page goes by the fragment of its address: "#/" has all posts, "#/post/…" one of them with its comments.
{
  const { posts, words } = JSON.parse(document.getElementById('data').textContent)
  const main = document.querySelector('main')

  const element = (name, properties = {}, ...children) => {
    const made = Object.assign(document.createElement(name), properties)
    made.append(...children)
    return made
  }
  const link = (href, text) => element('a', { href }, text)
  const entry = ({ id, author, content }) =>
    element(
      'li',
      { id, className: 'post' },
      element(
        'p',
        { className: 'author' },
        element('span', { className: `sign sign${author.charCodeAt(0) % 4}`, ariaHidden: 'true' }, author[0]),
        author,
      ),
      element('p', {}, content),
    )

  const countComments = ({ comments }) => `${words.comments} (${comments.length})`

  const send = async text => {
    const answer = await fetch('/community/posts', {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        Authorization: sessionStorage.getItem('id_token') ?? '',
      },
      body: JSON.stringify({ text }),
    })
    if (!answer.ok) throw new Error(answer.statusText)
    return answer.json()
  }

  const newPost = () => {
    const field = element('textarea', { id: 'new-post' })
    const notice = element('p', { role: 'status', className: 'refused' })
    const form = element(
      'form',
      {},
      element('label', { htmlFor: 'new-post' }, words.write),
      field,
      element('button', {}, words.send),
      notice,
    )
    form.addEventListener('submit', async event => {
      event.preventDefault()
      if (!field.value.trim()) return
      try {
        posts.unshift({ ...(await send(field.value)), comments: [] })
        show()
      } catch {
        notice.textContent = words.notSent
      }
    })
    return form
  }

  const allPosts = () => [
    newPost(),
    element(
      'ul',
      { className: 'posts' },
      ...posts.map(post => {
        const item = entry(post)
        item.append(link(`#/post/${post.id}`, countComments(post)))
        return item
      }),
    ),
    element(
      'ul',
      {},
      element('li', {}, link('/care-plan', words.carePlan)),
      element('li', {}, link('/resources', words.resources)),
      element('li', {}, link(words.elsewhereAddress, words.elsewhere)),
    ),
  ]

  const onePost = post => [
    element('ul', {}, entry(post)),
    element('h2', {}, countComments(post)),
    element('ul', {}, ...post.comments.map(entry)),
    element('p', {}, link('#/', words.all)),
  ]

  const show = () => {
    const [path = '', query = ''] = location.hash.slice(1).split('?')
    const [kind, id] = path.split('/').filter(Boolean)
    const options = new URLSearchParams(query)
    document.querySelector('header').hidden = options.has('ignoreCommunityHeader')
    const post = kind === 'post' && posts.find(each => each.id === decodeURIComponent(id))
    main.replaceChildren(...(post ? onePost(post) : allPosts()))
    const comment = document.getElementById(options.get('commentId') ?? '')
    comment?.classList.add('chosen')
    if (comment) comment.scrollIntoView()
    else scrollTo(0, 0)
  }
  addEventListener('hashchange', show)
  show()
}
