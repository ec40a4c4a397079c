// Sends the form without leaving the page, and shows the thanks in its place.
{
  const form = document.querySelector('form')
  const [sent, failed] = document.querySelectorAll('[role=status]')
  const button = form.querySelector('button')
  form.addEventListener('submit', async event => {
    event.preventDefault()
    button.disabled = true
    const answer = await fetch(form.action, { method: 'POST', body: new FormData(form) }).catch(
      () => undefined,
    )
    button.disabled = false
    form.hidden = !!answer?.ok
    sent.hidden = !answer?.ok
    failed.hidden = !!answer?.ok
  })
}
